namespace Engine;

/// <summary>A span of numbers from which something is drawn by chance.</summary>
public record struct FloatRange
{
    public float Min, Max;

    public FloatRange(float min, float max)
    {
        Min = min;
        Max = max;
    }
}
