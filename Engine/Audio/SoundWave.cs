namespace Engine;

/// <summary>Samples ready to be mixed. Both arrays hold one more than the length, so that neighbours can be blended everywhere.</summary>
internal sealed record SoundWave(float[] Left, float[] Right, int Rate, bool Loops)
{
    public int Length => Left.Length - 1;
}
