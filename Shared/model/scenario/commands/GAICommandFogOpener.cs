/*
 * Uncovers fog for the alliance of a side, at once or through an opener kept in battle.FogOpeners.
 * Tick picks the way: 0 clears the area a single time and stores nothing, a positive value sets an
 * end, and -1 has no end. GAICommandFogOpenerRemove finds stored openers by their position, so
 * both commands convert X and Y with placeOf.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandFogOpener : GAICommand
{
    public override int EntityType => 1123;

    public int H { get; set; }
    public int Tick { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.area(battle, X, Y, W, H);
        GAICheck.that(Tick >= -1, "Invalid tick = ", Tick);
        return -1;
    }

    /// <summary>Uncovers an area once, or keeps it in sight: for a time, or with -1 until it is taken back.</summary>
    public override void execute(Battle battle)
    {
        Offset place = placeOf(battle, X, Y);
        sbyte alliance = battle.Sides[SideId].Alliance;
        if (Tick == 0)
        {
            uncover(battle, battle.Alliances[alliance], place);
            return;
        }

        // True for an area that starts at offset 0, 0 and has exactly the map's size: on a map of
        // 60 by 40, W 60 and H 40.
        bool whole = place == default && W == battle.Map.MapW && H == battle.Map.MapH;
        // A positive Tick is stored as an end on the battle's clock: 50 at global tick 1000
        // becomes 1050, while -1 is kept as it is.
        battle.FogOpeners.Add(new FogOpener
        {
            X = place.X,
            Y = place.Y,
            W = W,
            H = H,
            Alliance = alliance,
            Tick = Tick > 0 ? Tick + battle.GlobalTick : Tick,
            Wholemap = whole,
        });
        if (whole)
        {
            FogAct.clearAllianceFogCompletely(battle, battle.Alliances[alliance]);
        }
    }

    private void uncover(Battle battle, BattleAlliance alliance, Offset place)
    {
        sbyte height = battle.Map.HeightMax;
        // Without a height the area is described by W alone and goes to clearFogArea; from H 1
        // upwards it is a rectangle.
        if (H < 1)
        {
            FogAct.clearFogArea(battle, alliance.Dark, height, place.X, place.Y, W, false, true);
        }
        else
        {
            FogAct.clearFogRect(battle, alliance.Dark, height, place.X, place.Y, W, H, true);
        }

        // Other alliances have their fog data changed too, but no command is queued for them.
        if (alliance == battle.Alliances[battle.OwnSide.Alliance])
        {
            battle.CommandAdd.addCommandAllianceFogChanged(alliance);
        }
    }
}
