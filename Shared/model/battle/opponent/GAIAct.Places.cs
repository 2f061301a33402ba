namespace com.stonecrow.vyr.entities.battle;

/// <remarks>Chests and check points lie where the script wants them or by chance near it.</remarks>
public static partial class GAIAct
{
    /// <summary>The cell for a chest or a check point; absent when there is none.</summary>
    /// <param name="radius">Above 0 it lies that far away at most, before a free place is looked for.</param>
    /// <param name="occupation">0 on land, else at sea.</param>
    /// <param name="occupies">Nothing else may stand on its cell.</param>
    internal static Offset? findPlace(Battle battle, int x, int y, int radius, sbyte occupation, bool occupies)
    {
        sbyte ground = occupation == BonusChest.OCCUPATION_LAND ? BattleCell.PASS_GROUND : BattleCell.PASS_WATER;
        if (battle.PassCoordState == Battle.PASS_COORD_WRITE && BattleAct.getCoordSaved(battle, battle.PassCoordCurr) is { } saved)
        {
            (x, y) = (saved.X, saved.Y);
        }

        Coordinate place;
        if (radius != 0)
        {
            // One after the other, as every client draws them.
            x += scatter(battle, radius);
            y += scatter(battle, radius);
            place = CheckAndCalc.snailGround(battle, x, y, 1, ground, occupies);
        }
        else if (isOpen(battle, x, y, occupies))
        {
            return new Offset(x, y);
        }
        else
        {
            place = CheckAndCalc.snailGround(battle, x, y, 0, ground, occupies);
        }

        if (place == null)
        {
            return null;
        }

        return place;
    }

    /// <summary>Keeps the place for later commands if the script asks for it.</summary>
    internal static void passPlace(Battle battle, Offset place)
    {
        if (battle.PassCoordState == Battle.PASS_COORD_READ)
        {
            battle.PassCoordSaved[battle.PassCoordCurr] = new Coordinate(place.X, place.Y);
        }
    }

    private static int scatter(Battle battle, int radius) =>
        IntMath.Mod(CheckAndCalc.getRandomInt(battle), 2 * radius + 1) - radius;

    /// <summary>What the computer opponent has built there doesn't count.</summary>
    private static bool isOpen(Battle battle, int x, int y, bool occupies)
    {
        if (!CheckAndCalc.isInside(battle.Map, x, y))
        {
            return false;
        }

        Dynamic occupant = battle.Map.Cells[y][x].Dynamic;
        return !occupies || occupant == null
            || (battle.Info.Side >= 1 && occupant.Side?.Id == battle.Info.Side && occupant is not Unit);
    }
}
