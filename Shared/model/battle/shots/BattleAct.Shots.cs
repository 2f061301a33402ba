/*
 * Moves the shots of a battle, which lie in the ring battle.Shots from ShotsFrom up to, but not
 * including, ShotsTo; equal indexes mean an empty ring. Slots between them may be null once a shot
 * has ended, so each loop skips gaps, and shotsPress closes them.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    /// <summary>Lets every shot in flight strike or fly on, and drops those that have ended.</summary>
    public static void shotsAct(Battle battle)
    {
        bool flying = false;
        for (int i = battle.ShotsFrom; i != battle.ShotsTo; i = (i + 1) % battle.Shots.Length)
        {
            Bullet b = battle.Shots[i];
            if (b == null)
            {
                continue;
            }

            if (ShotAct.act(battle, b) is ShotAct.BULLET_ACTION_END or ShotAct.BULLET_ACTION_DAMAGE)
            {
                // The push resets the record, WeType included, so the guiding below must not be
                // reached for it.
                battle.BulletStack.push(b);
                battle.Shots[i] = null;
                continue;
            }

            // The first shot that flies on becomes the new start, which drops the gaps before it;
            // later gaps stay.
            if (!flying)
            {
                battle.ShotsFrom = i;
                flying = true;
            }

            if (b.WeType.Guided != 0)
            {
                ShotAct.guide(battle, b);
            }
        }

        if (!flying)
        {
            battle.ShotsFrom = 0;
            battle.ShotsTo = 0;
        }
    }

    public static void shotsFly(Battle battle)
    {
        for (int i = battle.ShotsFrom; i != battle.ShotsTo; i = (i + 1) % battle.Shots.Length)
        {
            Bullet b = battle.Shots[i];
            if (b == null)
            {
                continue;
            }

            ShotAct.fly(battle, b);
            if (b.WeType.Guided != 0)
            {
                ShotAct.guideSecond(battle, b);
            }
        }
    }

    /// <summary>Closes the gaps between the shots in flight; their order stays.</summary>
    public static void shotsPress(Battle battle)
    {
        Bullet[] shots = battle.Shots;
        int count = 0;
        for (int j = 0; j < shots.Length; j++)
        {
            int from = (battle.ShotsFrom + j) % shots.Length;
            Bullet b = shots[from];
            if (b == null)
            {
                continue;
            }

            // Cleared before the write, because both slots are the same while no gap has come up.
            // With ShotsFrom 3, shots in 3, 5 and 6 move to 3, 4 and 5, and ShotsTo becomes 6.
            shots[from] = null;
            shots[(battle.ShotsFrom + count) % shots.Length] = b;
            count++;
        }

        battle.ShotsTo = (battle.ShotsFrom + count) % shots.Length;
    }
}
