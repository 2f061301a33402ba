namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommUnitsPatrolTargeting : AIComm
{
    /// <summary>As <c>X1</c>: the units defend where they stand.</summary>
    public const int DEFEND_FEATURE = -100;

    public override int Type => 5303;

    public int[] Units { get; set; }
    public int X1 { get; set; }
    public int X2 { get; set; }
    public int Y1 { get; set; }
    public int Y2 { get; set; }
}
