namespace com.stonecrow.vyr.entities.battle;

/// <summary>The shots in flight, in the order in which they were fired.</summary>
public static class ShotRing
{
    /// <summary>
    /// Appends a shot. A ring that is full, and would then read as empty, is pressed together, and doubled when that
    /// frees nothing.
    /// </summary>
    public static void append(Battle battle, Bullet b)
    {
        battle.Shots[battle.ShotsTo] = b;
        battle.ShotsTo = (battle.ShotsTo + 1) % battle.Shots.Length;
        if (battle.ShotsTo != battle.ShotsFrom)
        {
            return;
        }

        BattleAct.shotsPress(battle);
        if (battle.ShotsTo == battle.ShotsFrom)
        {
            grow(battle);
        }
    }

    private static void grow(Battle battle)
    {
        Bullet[] old = battle.Shots;
        Bullet[] larger = new Bullet[old.Length * 2];
        int head = old.Length - battle.ShotsFrom;
        Array.Copy(old, battle.ShotsFrom, larger, 0, head);
        Array.Copy(old, 0, larger, head, battle.ShotsFrom);
        battle.Shots = larger;
        battle.ShotsFrom = 0;
        battle.ShotsTo = old.Length;
    }
}
