namespace Engine;

/// <summary>A value over time, given by keys in ascending order; before the first and after the last it is constant. Never changes.</summary>
public sealed class Curve
{
    readonly (float Time, float Value)[] keys;
    readonly Func<float, float>? easing;

    public Curve(params (float Time, float Value)[] keys)
    {
        if (keys.Length == 0)
            throw new ArgumentException("A curve needs at least one key.");
        this.keys = keys;
    }

    Curve(Func<float, float> easing, params (float Time, float Value)[] keys) : this(keys) => this.easing = easing;

    public static Curve Linear { get; } = new((0, 0), (1, 1));
    public static Curve EaseIn { get; } = new(t => 1 - MathF.Cos(t * MathF.PI / 2), (0, 0), (1, 1));
    public static Curve EaseOut { get; } = new(t => MathF.Sin(t * MathF.PI / 2), (0, 0), (1, 1));
    public static Curve EaseInOut { get; } = new(t => t * t * (3 - 2 * t), (0, 0), (1, 1));

    /// <summary>Keeps each value until the time of the next one.</summary>
    internal static Curve Steps(params (float Time, float Value)[] keys) => new(_ => 0, keys);

    public float At(float time)
    {
        if (!(time > keys[0].Time))
            return keys[0].Value;
        for (int i = 1; i < keys.Length; i++)
        {
            if (time >= keys[i].Time)
                continue;
            float t = (time - keys[i - 1].Time) / (keys[i].Time - keys[i - 1].Time);
            return MathEx.LerpUnclamped(keys[i - 1].Value, keys[i].Value, easing == null ? t : easing(t));
        }
        return keys[^1].Value;
    }
}
