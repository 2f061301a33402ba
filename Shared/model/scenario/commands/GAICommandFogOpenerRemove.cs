/*
 * Takes back a fog opener that GAICommandFogOpener stored at the same position.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandFogOpenerRemove : GAICommand
{
    public override int EntityType => 1124;

    public int X { get; set; }
    public int Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.place(battle, X, Y);
        return -1;
    }

    public override void execute(Battle battle)
    {
        Offset place = placeOf(battle, X, Y);
        // Only the position is compared, after the same placeOf conversion as on adding. The first
        // match goes, so two openers on one place need two commands; no match changes nothing.
        int found = battle.FogOpeners.FindIndex(opener => opener.X == place.X && opener.Y == place.Y);
        if (found >= 0)
        {
            battle.FogOpeners.RemoveAt(found);
        }
    }
}
