namespace com.stonecrow.vyr.entities.battle;

/// <summary>What planning asks of a unit at every step. It stays the same while one way is planned.</summary>
internal sealed class PathTraveller
{
    private readonly int[] openTicks = new int[2];
    private readonly int[] forestTicks = new int[2];
    private sbyte openSpeed;
    private sbyte forestSpeed;

    public PointGrid Points { get; private set; }

    /// <summary>The terrain that the unit passes, as bits.</summary>
    public int Pass { get; private set; }

    /// <summary>The number that the unit shares with its placeholder and its skirt.</summary>
    public int Party { get; private set; }

    public bool Skirted { get; private set; }
    public bool FliesLow { get; private set; }

    /// <summary>What the alliance of the unit has uncovered, and what it sees now.</summary>
    public int[][] Dark { get; private set; }
    public int[][] Fog { get; private set; }

    /// <summary>Set by every answer that would be another one at a later tick.</summary>
    public bool HasWaited { get; set; }

    /// <summary>The least ticks of a straight step and of a diagonal one.</summary>
    public int FastestStraight { get; private set; }
    public int FastestDiagonal { get; private set; }

    public void prepare(Battle battle, Unit un)
    {
        UnitStateType state = un.UnType.States[0];
        BattleAlliance alliance = battle.Alliances[un.Alliance];
        Pass = state.Pass;
        Points = battle.Map.Points;
        Party = PathAct.partyOf(un);
        Skirted = PathAct.isSkirted(un);
        FliesLow = PathAct.fliesLow(un);
        Dark = alliance.Dark;
        Fog = alliance.Fog;

        PathUnitInfo pui = battle.Path.Pui;
        bool sameSpeed = pui.Speed == pui.SpeedForest;
        openSpeed = sameSpeed ? un.SpeedCurr : pui.Speed;
        forestSpeed = sameSpeed ? un.SpeedCurr : pui.SpeedForest;
        for (int i = 0; i < 2; i++)
        {
            sbyte[] ticks = battle.MiscData[Battle.step_count + i];
            openTicks[i] = ticks[openSpeed];
            forestTicks[i] = ticks[forestSpeed];
        }

        FastestStraight = Math.Min(openTicks[0], forestTicks[0]);
        FastestDiagonal = Math.Min(openTicks[1], forestTicks[1]);
    }

    public bool canPass(byte state) => ((Pass >> PointGrid.passOf(state)) & 1) != 0;

    public int speedOn(sbyte pass) => pass == BattleCell.PASS_FOREST ? forestSpeed : openSpeed;

    /// <summary>The ticks of a whole step in an octant.</summary>
    public int stepTicks(int octant, sbyte pass) =>
        (pass == BattleCell.PASS_FOREST ? forestTicks : openTicks)[octant & 1];
}
