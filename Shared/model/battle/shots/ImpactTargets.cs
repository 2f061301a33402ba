namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// What the impacts under way may hit. An impact can set off another one, and a killed unit leaves its bucket at once,
/// so each collects its targets first and works on its own end of the lists.
/// </summary>
internal sealed class ImpactTargets
{
    public List<Unit> Units { get; } = new(64);

    public List<DynamicDamage> Objects { get; } = new(64);

    /// <summary>Adds the units around a cell: by buckets in rows, in each the other alliances first.</summary>
    public void addUnits(Battle battle, int alliance, int x, int y, int radius)
    {
        BattleMap map = battle.Map;
        BattleAlliance al = battle.Alliances[alliance];
        int margin = (radius - 1) / 100 + 2;
        int right = UnitsAround.bucket(x + margin, map.HashW);
        int bottom = UnitsAround.bucket(y + margin, map.HashH);
        for (int row = UnitsAround.bucket(y - margin, map.HashH); row <= bottom; row++)
        {
            for (int column = UnitsAround.bucket(x - margin, map.HashW); column <= right; column++)
            {
                addChain(al.HashUnEnemy[row][column], alliance);
                addChain(al.HashUnOwn[row][column], alliance);
            }
        }
    }

    /// <summary>Adds an object, or keeps the smaller distance of one that is there since <paramref name="first"/>.</summary>
    public void add(int first, Dynamic dyn, int dist)
    {
        for (int i = first; i < Objects.Count; i++)
        {
            if (Objects[i].Dyn == dyn)
            {
                if (dist < Objects[i].Dist)
                {
                    Objects[i] = new DynamicDamage(dyn, dist);
                }

                return;
            }
        }

        Objects.Add(new DynamicDamage(dyn, dist));
    }

    private void addChain(Unit head, int alliance)
    {
        for (Unit un = head; un != null; un = un.Next[alliance])
        {
            Units.Add(un);
        }
    }
}
