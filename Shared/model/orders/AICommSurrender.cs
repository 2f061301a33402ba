namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommSurrender : AIComm
{
    public override int Type => 5560;

    public sbyte Alive { get; set; } = -2;
}
