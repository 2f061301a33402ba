/*
 * Holds the state of a flag that a side can capture, with its bonuses, sight and script jump. A
 * new flag has -1 as Alliance and CaptureAlliance, so that it does not begin with the default 0 as
 * its alliance. CaptureTime, CaptureRadius and BonusRadius begin at 0, since the constants of like
 * name are not copied into them here; they need to be set after construction.
 */
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities;

public partial class Flag : Dynamic
{
    public const int CAPTURE_TIME = 200;
    public const int CAPTURE_RADIUS = 2;
    public const int BONUS_RADIUS = 8;
    public const sbyte CAPTURE_STATE_LOSING = -1;
    public const sbyte CAPTURE_STATE_NONE = 0;
    public const sbyte CAPTURE_STATE_PROGRESS = 1;

    public override int EntityType => 60;

    public Flag()
    {
        Alliance = -1;
        DynCategory = 5;
    }

    public bool AreaVisible { get; set; }
    public int Attack { get; set; }
    public int Bonus { get; set; }
    public int BonusRadius { get; set; }
    public sbyte CaptureAlliance { get; set; } = -1;
    public int CaptureProgress { get; set; }
    public int CaptureRadius { get; set; }
    public BattleSide CaptureSide { get; set; }
    public int CaptureTick { get; set; }
    public int CaptureTime { get; set; }
    public int Constr { get; set; }
    public int Cp { get; set; }
    /// <summary>
    /// Null until an array is assigned.
    /// </summary>
    public bool[] EverCaptured { get; set; }
    public int Hint { get; set; }
    public GAICommandFlagJump Jump { get; set; }
    public int JumpTick { get; set; }
    public int ModelId { get; set; }
    public int NameId { get; set; }
    public BattleSide SideLastSeen { get; set; }
    public sbyte Sight { get; set; }
    public int Title { get; set; }
    public int Train { get; set; }
    public bool Visible { get; set; }
    public int X { get; set; }
    public int Xp { get; set; }
    public int Y { get; set; }
}
