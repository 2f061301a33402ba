/*
 * Sorts living units into a grid of buckets by their cells. Each bucket is a linked list for one
 * alliance: its head lies in the alliance's own grid and the links in un.Next, at that alliance's
 * index. addToHash and eraseFromHash form a pair guarded by un.Hashed, so a repeated call changes
 * nothing.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>Enters a living unit into the buckets of every alliance, at their heads.</summary>
    public static void addToHash(Battle battle, Unit un)
    {
        if (un.Hashed || un.Life <= 0)
        {
            return;
        }

        int column = UnitsAround.bucket(un.X, battle.Map.HashW);
        int row = UnitsAround.bucket(un.Y, battle.Map.HashH);
        for (int i = 0; i < battle.Alliances.Length; i++)
        {
            // The ref local is the array slot itself, so writing to head replaces the first unit
            // of the bucket, once un.Next has kept the old one.
            ref Unit head = ref hashOf(battle, un, i)[row][column];
            un.Next[i] = head;
            head = un;
        }

        countInAir(battle, un, row, column, 1);
        un.Hashed = true;
    }

    /// <summary>Takes the unit out of its buckets. Its cell must still be the one it was entered with.</summary>
    public static void eraseFromHash(Battle battle, Unit un)
    {
        if (!un.Hashed)
        {
            return;
        }

        int column = UnitsAround.bucket(un.X, battle.Map.HashW);
        int row = UnitsAround.bucket(un.Y, battle.Map.HashH);
        for (int i = 0; i < battle.Alliances.Length; i++)
        {
            unlink(ref hashOf(battle, un, i)[row][column], un, i);
        }

        countInAir(battle, un, row, column, -1);
        un.Hashed = false;
    }

    /// <summary>
    /// A unit of alliance 1 lies in HashUnOwn of alliance 1 and in HashUnEnemy of alliance 0.
    /// </summary>
    private static Unit[][] hashOf(Battle battle, Unit un, int alliance) =>
        alliance == un.Alliance ? battle.Alliances[alliance].HashUnOwn : battle.Alliances[alliance].HashUnEnemy;

    private static void unlink(ref Unit head, Unit un, int alliance)
    {
        if (head == un)
        {
            head = un.Next[alliance];
        }
        else
        {
            // The list is linked one way, so the predecessor has to be searched for; if un isn't
            // found, the list stays as it is.
            Unit before = head;
            while (before != null && before.Next[alliance] != un)
            {
                before = before.Next[alliance];
            }

            if (before != null)
            {
                before.Next[alliance] = un.Next[alliance];
            }
        }

        un.Next[alliance] = null;
    }

    /// <summary>The other alliances count the planes that fly in a bucket.</summary>
    private static void countInAir(Battle battle, Unit un, int row, int column, int change)
    {
        // State and alliance must be the same on entry and on removal, or the +1 and the -1 don't
        // cancel out.
        if (!isPlane(un) || un.State != Unit.STATE_USUAL)
        {
            return;
        }

        for (int i = 0; i < battle.Alliances.Length; i++)
        {
            if (i != un.Alliance)
            {
                battle.Alliances[i].HashAir[row][column] += (sbyte)change;
            }
        }
    }
}
