using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities;

/// <summary>
/// What every tick and every other unit looks at. The fields of a base class lie together at the start of the
/// object, so that a glance at one of hundreds of units costs little.
/// </summary>
public abstract partial class UnitBody : Dynamic
{
    public sbyte AccelStage { get; set; }
    public int Distance { get; set; }
    public short Dx { get; set; }
    public short Dy { get; set; }
    public sbyte FastResponseStage { get; set; }
    public sbyte Flag { get; set; }
    public sbyte FlagShoot { get; set; }
    public sbyte Forced { get; set; }
    public bool Hashed { get; set; }
    public short Life { get; set; }
    public bool LifeChanged { get; set; }
    public bool Moving { get; set; }
    public Unit[] Next { get; set; }
    public Dynamic Obj { get; set; }
    public short ObjX { get; set; }
    public short ObjY { get; set; }
    public sbyte Occupation { get; set; }
    public short Orient { get; set; }
    public short OrientDest { get; set; }
    public sbyte PathLen { get; set; }
    public sbyte PathPos { get; set; }
    public SlipInfo Slip { get; set; }
    public sbyte State { get; set; }
    public short StepCur { get; set; }
    public int StunnedUntilTick { get; set; }
    public sbyte Think { get; set; }
    public int Undergo { get; set; }
    public bool[] Visible { get; set; }
    public int VisualDx { get; set; }
    public int VisualDy { get; set; }
    public List<Weapon> Weapons { get; set; }
    public short X { get; set; }
    public short Y { get; set; }
}
