namespace com.stonecrow.vyr.entities.battle;

/// <remarks>A building lies only in the bucket of its first cell, whatever its size.</remarks>
public static partial class BuildingAct
{
    /// <summary>Enters a building into the buckets of every alliance, at their heads.</summary>
    public static void addToHash(Battle battle, Building bu)
    {
        for (int i = 0; i < battle.Alliances.Length; i++)
        {
            ref Building head = ref bucketOf(battle, bu, i);
            bu.Next[i] = head;
            head = bu;
        }
    }

    /// <summary>Takes a building out of the buckets of every alliance. Its owner must still be the one it was entered with.</summary>
    public static void eraseFromHash(Battle battle, Building bu)
    {
        for (int i = 0; i < battle.Alliances.Length; i++)
        {
            ref Building head = ref bucketOf(battle, bu, i);
            if (head == bu)
            {
                head = bu.Next[i];
            }
            else
            {
                Building before = head;
                while (before != null && before.Next[i] != bu)
                {
                    before = before.Next[i];
                }

                if (before != null)
                {
                    before.Next[i] = bu.Next[i];
                }
            }

            bu.Next[i] = null;
        }
    }

    private static ref Building bucketOf(Battle battle, Building bu, int alliance)
    {
        BattleAlliance al = battle.Alliances[alliance];
        Building[][] hash = alliance == bu.Alliance ? al.HashBuOwn : al.HashBuEnemy;
        return ref hash[bu.Y / BattleAlliance.HASH_WH][bu.X / BattleAlliance.HASH_WH];
    }
}
