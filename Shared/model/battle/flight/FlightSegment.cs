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
    public virtual void nextStep(Battle battle, Unit un, int step)
    {
    }

    /// <summary>Speed at a step in logic units a tick.</summary>
    public virtual int getVelocity(Battle battle, Unit un, int step) => throw new NotImplementedException();

    /// <summary>The way from the position at <paramref name="step"/> to that <paramref name="len"/> steps later.</summary>
    public virtual Offset calcMove(Battle battle, Unit un, int step, int len) => throw new NotImplementedException();
}
