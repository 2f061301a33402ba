namespace com.stonecrow.vyr.entities.battle.flight;

public abstract partial class FlightSegment : StoneCrowSynthetic, StoneCrowSerializable
{
    public const sbyte FLSEG_TYPE_TAXI = 0;
    public const sbyte FLSEG_TYPE_TAKE_OFF = 1;
    public const sbyte FLSEG_TYPE_ASCENDING = 2;
    public const sbyte FLSEG_TYPE_FLY = 3;
    public const sbyte FLSEG_TYPE_DESCENDING = 4;
    public const sbyte FLSEG_TYPE_LANDING = 5;
    public const sbyte FLSEG_TYPE_TAXI_BACK = 6;
    public const sbyte FLSEG_CAT_SIMPLE = 0;
    public const sbyte FLSEG_CAT_ACCELERATE = 1;
    public const sbyte FLSEG_CAT_ROTATE = 2;

    public abstract int EntityType { get; }

    public sbyte Category { get; set; }
    public sbyte Type { get; set; }
    public Coordinate Finish { get; set; }
    public Coordinate Start { get; set; }
    public int Length { get; set; }

    /// <summary>Puts the plane where it is after the given step, counted from 1.</summary>
    public abstract void nextStep(Battle battle, Unit un, int step);

    /// <summary>Speed at a step in logic units a tick.</summary>
    public abstract int getVelocity(Battle battle, Unit un, int step);

    /// <summary>The way from the position at <paramref name="step"/> to that <paramref name="len"/> steps later.</summary>
    public abstract Offset calcMove(Battle battle, Unit un, int step, int len);

    /// <summary>A part of the way from the start to the finish; nothing of a segment without length.</summary>
    protected Offset part(int done, int total) => new(
        IntMath.Div((Finish.X - Start.X) * done, total),
        IntMath.Div((Finish.Y - Start.Y) * done, total));

    protected static void place(Battle battle, Unit un, int x, int y)
    {
        short cellX = (short)((x + 50) / 100);
        short cellY = (short)((y + 50) / 100);
        bool newBucket = cellX / BattleAlliance.HASH_WH != un.X / BattleAlliance.HASH_WH
            || cellY / BattleAlliance.HASH_WH != un.Y / BattleAlliance.HASH_WH;
        if (newBucket)
        {
            UnitAct.eraseFromHash(battle, un);
        }

        un.X = cellX;
        un.Y = cellY;
        un.Dx = (short)((x + 50) % 100 - 50);
        un.Dy = (short)((y + 50) % 100 - 50);
        if (newBucket)
        {
            UnitAct.addToHash(battle, un);
        }

        battle.CommandAdd.addCommandUnitMove(un, un.XVisual, un.YVisual, 1);
        un.LastActionTick = battle.GlobalTick;
    }
}
