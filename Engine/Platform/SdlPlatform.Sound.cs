/*
 * Feeds the game's mix to SDL's default playback device. StartSound keeps the mixer and opens a
 * stream; from then on SDL calls Fill on its own thread whenever it needs data. Fill lets the
 * mixer write into one shared block and hands that to the stream, until StopSound ends both.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

public sealed unsafe partial class SdlPlatform
{
    static readonly float[] soundBlock = new float[2048];
    static Action<Span<float>>? mixer;

    SDL_AudioStream* sound;

    public bool StartSound(Action<Span<float>> mix)
    {
        // Set before the device opens, since Fill may run at once.
        mixer = mix;
        if (OpenSound())
            return true;
        // Without a sound card all runs on silently, and sounds end when they should.
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy\0"u8);
        return OpenSound();
    }

    bool OpenSound()
    {
        var spec = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = 48000 };
        sound = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) ? SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &spec, &Fill, 0) : null;
        // SDL opens such a stream paused.
        return sound != null && SDL_ResumeAudioStreamDevice(sound);
    }

    void StopSound()
    {
        if (sound != null)
            SDL_DestroyAudioStream(sound);
        sound = null;
        mixer = null;
    }

    /// <summary>Runs on a thread of SDL, where an exception would end the process.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint user, SDL_AudioStream* stream, int need, int total)
    {
        for (int bytes; need > 0; need -= bytes)
        {
            // Rounds up to whole frames of 8 bytes, two floats each: a need of 20 bytes gives 6
            // floats, 24 bytes. Larger needs take several rounds of at most 8192 bytes.
            Span<float> part = soundBlock.AsSpan(0, Math.Min((need + 7) / 8 * 2, soundBlock.Length));
            bytes = part.Length * sizeof(float);
            try
            {
                mixer?.Invoke(part);
            }
            catch (Exception error)
            {
                part.Clear();
                EngineLog.Exception(error);
                // A mixer that failed once isn't called again.
                mixer = null;
            }
            fixed (float* data = part)
                SDL_PutAudioStreamData(stream, (nint)data, bytes);
        }
    }
}
