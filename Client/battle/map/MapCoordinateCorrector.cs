namespace com.stonecrow.vyr.scenes.battle.utils;

/// <summary>A ray at the map's far edge would miss the ground, so points there are moved a little inwards.</summary>
public abstract class AbstractMapCoordinateCorrector
{
    private const float Inset = 0.01f, Tolerance = 0.0001f;

    public abstract float GetX(float x);

    public abstract float GetY(float y);

    protected static float Correct(float value, int edge) => Math.Abs(value - edge) < Tolerance ? value - Inset : value;
}

public sealed class MapCoordinateCorrector(int width, int height) : AbstractMapCoordinateCorrector
{
    public override float GetX(float x) => Correct(x, width);

    public override float GetY(float y) => Correct(y, height);
}

/// <summary>For a map whose size its author may still change.</summary>
public sealed class WalkableMapCoordinateCorrector(WalkableMap walkableMap) : AbstractMapCoordinateCorrector
{
    public override float GetX(float x) => Correct(x, walkableMap.MapWidth);

    public override float GetY(float y) => Correct(y, walkableMap.MapHeight);
}

public sealed class MapCoordinateCorrectorEmpty : AbstractMapCoordinateCorrector
{
    public override float GetX(float x) => x;

    public override float GetY(float y) => y;
}
