namespace Engine;

/// <summary>Chance that is the same at every start.</summary>
public static class Noise
{
    /// <summary>From 0 to 1 for whole places.</summary>
    public static float Hash(int x, int y, int seed)
    {
        uint mixed = (uint)x * 0x9E3779B1 ^ (uint)y * 0x85EBCA77 ^ (uint)seed * 0xC2B2AE3D;
        mixed = (mixed ^ mixed >> 15) * 0x2C1B3C6D;
        mixed = (mixed ^ mixed >> 12) * 0x297A2D39;
        return ((mixed ^ mixed >> 15) & 0xffffff) / 16777216f;
    }

    /// <summary>From 0 to 1, softly changing from one whole place to the next.</summary>
    /// <param name="period">A power of two after which it repeats; 0 for never.</param>
    public static float Smooth(float x, float y, int seed, int period = 0)
    {
        int column = (int)MathF.Floor(x), row = (int)MathF.Floor(y), mask = period - 1;
        float right = Ease(x - column), up = Ease(y - row);
        float below = MathEx.LerpUnclamped(Hash(column & mask, row & mask, seed), Hash(column + 1 & mask, row & mask, seed), right);
        float above = MathEx.LerpUnclamped(Hash(column & mask, row + 1 & mask, seed), Hash(column + 1 & mask, row + 1 & mask, seed), right);
        return MathEx.LerpUnclamped(below, above, up);
    }

    public static float Ease(float t) => t * t * (3 - 2 * t);
}
