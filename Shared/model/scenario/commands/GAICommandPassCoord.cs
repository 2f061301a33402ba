/*
 * Sets the battle's coordinate-passing state and current index; the inactive state forces the
 * index to -1, whatever Curr holds.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandPassCoord : GAICommand
{
    public override int EntityType => 1171;

    public int Curr { get; set; }
    public sbyte State { get; set; }

    public override void execute(Battle battle)
    {
        battle.PassCoordState = State;
        battle.PassCoordCurr = State == Battle.PASS_COORD_INACTIVE ? -1 : Curr;
    }
}
