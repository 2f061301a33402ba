/*
 * Feeds sine tones to a Mixer and measures the blocks it returns, without a host or a sound
 * device. Add puts a voice into the mixer, Mix pulls one or more blocks in a row, and Peak and
 * LargestJump judge them. Samples of the two sides alternate in a block, left first, so 1024
 * numbers are 512 moments.
 */
using System.Threading.Tasks;

namespace Engine.Tests;

public sealed class MixerTests
{
    const int BlockSize = 1024;

    readonly Mixer mixer = new();

    /// <summary>
    /// The task is already complete, so a voice has its wave from the first block on. The sine
    /// repeats after 480 samples.
    /// </summary>
    static Task<SoundWave> Tone(float height, bool loops)
    {
        float[] samples = Enumerable.Range(0, Mixer.Rate / 100 + 1).Select(i => height * MathF.Sin(i * MathF.Tau / 480)).ToArray();
        return Task.FromResult(new SoundWave(samples, samples, Mixer.Rate, loops));
    }

    Voice Add(float height, bool loops = true, float left = 1, float right = 1)
    {
        var voice = new Voice(Tone(height, loops), 0, 1) { Left = left, Right = right };
        mixer.Add(voice);
        return voice;
    }

    float[] Mix(int blocks = 1)
    {
        float[] all = new float[blocks * BlockSize];
        for (int i = 0; i < blocks; i++)
            mixer.Mix(all.AsSpan(i * BlockSize, BlockSize));
        return all;
    }

    static float Peak(float[] block, int side) => block.Where((_, i) => i % 2 == side).Max(MathF.Abs);

    /// <summary>
    /// Compares with the sample two places back, which is the previous one of the same side.
    /// Borders between blocks in the array are covered too.
    /// </summary>
    static float LargestJump(float[] block) => Enumerable.Range(2, block.Length - 2).Max(i => MathF.Abs(block[i] - block[i - 2]));

    [Fact]
    public void Many_loud_sounds_stay_below_the_limit_and_recover()
    {
        Voice[] voices = Enumerable.Range(0, 40).Select(_ => Add(0.8f)).ToArray();
        // Unlimited, 40 voices of 0.8 would add up to 32.
        Assert.InRange(Peak(Mix(20), 0), 0.85f, 0.95f);
        foreach (Voice voice in voices.Skip(1))
            voice.FadeOut(0);
        Mix(100);
        // The remaining voice must be back at its own 0.8, so the limiter has let go again.
        Assert.InRange(Peak(Mix(), 1), 0.78f, 0.81f);
        Assert.Equal(1, mixer.VoiceCount);
    }

    [Fact]
    public void Nothing_clicks()
    {
        Voice voice = Add(0.5f);
        float usual = LargestJump(Mix(4));
        var heard = new List<float>();
        // Even a fade of 0 seconds has to be smoothed: a hard cut would show as a jump larger than
        // those of the sine itself.
        Action[] changes = [() => voice.Left = voice.Right = 0.1f, () => voice.IsPaused = true,
            () => voice.IsPaused = false, () => (voice.Left, voice.Right) = (1, 0), () => voice.FadeOut(0)];
        foreach (Action change in changes)
        {
            change();
            heard.AddRange(Mix(3));
        }
        Assert.InRange(LargestJump(heard.ToArray()), 0, usual * 1.2f);
        Assert.Equal(0, mixer.VoiceCount);
    }

    [Fact]
    public void A_sound_plays_once_on_its_side_and_is_gone()
    {
        Add(0.5f, loops: false, left: 0.2f, right: 1);
        float[] block = Mix();
        // Height times side volume: 0.5 * 0.2 = 0.1 on the left, 0.5 * 1 = 0.5 on the right.
        Assert.Equal((0.1f, 0.5f), (MathF.Round(Peak(block, 0), 3), MathF.Round(Peak(block, 1), 3)));
        Assert.Equal(0, Peak(Mix(), 1));
        Assert.Equal(0, mixer.VoiceCount);
    }

    [Fact]
    public void Mixing_allocates_nothing()
    {
        for (int i = 0; i < 34; i++)
            Add(0.1f);
        float[] block = new float[BlockSize];
        // This first block may still allocate; the count begins after it.
        mixer.Mix(block);
        long before = GC.GetAllocatedBytesForCurrentThread();
        mixer.Mix(block);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
