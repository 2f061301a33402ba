namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommNuclearLaunch : AIComm
{
    public const int NUCLEAR_REJECTED_NO_MISSILE = 0;
    public const int NUCLEAR_REJECTED_DARKED = 1;
    public const int NUCLEAR_REJECTED_NO_ENERGY = 2;
    public const int NUCLEAR_REJECTED_NOT_TARGETED = 3;

    public override int Type => 5501;

    public short X { get; set; }
    public short Y { get; set; }
}
