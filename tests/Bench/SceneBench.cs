/*
 * Times the frames of a BenchScene on two platforms and the ground queries apart from them, then
 * writes it all as one line of JSON. Run calls Measure first with a HeadlessPlatform, for the
 * program's own time, draw calls and bytes, and then with a hidden SdlPlatform, for the drawn
 * frames, the errors and the picture. MeasureGround has a host and scene of its own. Each host is
 * disposed before the next is made.
 */
using System.Diagnostics;
using System.IO;
using System.Text.Json;
using Engine;

namespace Bench;

/// <summary>A whole battle in view while the camera glides: once with a platform that only counts, for the cost of the program itself, and once drawn.</summary>
internal static class SceneBench
{
    private const int Width = 1280, Height = 720, WarmUp = 200, CountedFrames = 1000, DrawnFrames = 200, GroundReads = 1_000_000;

    /// <summary>With a file name the last picture is written there.</summary>
    public static void Run(string[] args)
    {
        var counting = new HeadlessPlatform(Width, Height);
        var (own, bytes, _) = Measure(counting, CountedFrames, null);
        var drawing = new SdlPlatform("Bench", Width, Height, isHidden: true);
        var graphics = drawing.GraphicsName;
        var (drawn, _, errors) = Measure(drawing, DrawnFrames, args.FirstOrDefault());
        // DrawCount also holds the warm-up, so it is divided by 1200 frames, whereas the bytes
        // were counted over the 1000 timed ones alone.
        Console.WriteLine(JsonSerializer.Serialize(new Dictionary<string, object>
        {
            ["graphics"] = graphics,
            ["frameMs"] = Describe(drawn),
            ["ownMs"] = Describe(own),
            ["drawCalls"] = counting.DrawCount / (CountedFrames + WarmUp),
            ["bytesPerFrame"] = bytes / CountedFrames,
            ["groundReadsMs"] = MeasureGround(),
            ["errors"] = errors,
        }));
    }

    private static (double[] Times, long Bytes, int Errors) Measure(IPlatform platform, int frames, string? picture)
    {
        using var host = new EngineHost(platform);
        var scene = new BenchScene();
        // These steps are neither timed nor counted for bytes, which keeps the cost of the first
        // frames out of the figures.
        for (var i = 0; i < WarmUp; i++)
            Step();
        var times = new double[frames];
        // Read after the array of times has been made, so that the array isn't counted.
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            Step();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        if (picture != null)
            File.WriteAllBytes(picture, host.TakePicture().EncodePng());
        return (times, allocated, host.ErrorLines.Count);

        // The camera and units move within the timed part, so their cost belongs to the frame.
        void Step()
        {
            scene.Move();
            host.Step(1 / 30f);
        }
    }

    /// <summary>A million heights, as moving units ask for them.</summary>
    private static double MeasureGround()
    {
        using var host = EngineHost.Headless();
        _ = new BenchScene();
        host.Step();
        // The quickest of five rounds is kept, since other work on the machine can only make a
        // round slower.
        var best = double.PositiveInfinity;
        for (var round = 0; round < 5; round++)
        {
            var start = Stopwatch.GetTimestamp();
            // Walks a grid of 1000 by 1000 points, 0.128 apart, row by row: i = 2005 asks at 5 *
            // 0.128 = 0.64 and 2 * 0.128 = 0.256.
            for (var i = 0; i < GroundReads; i++)
                Physics.RaycastDown(i % 1000 * 0.128f, i / 1000 * 0.128f, 1 << BenchScene.GroundLayer, out _);
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }

        return Math.Round(best);
    }

    private static Dictionary<string, double> Describe(double[] times)
    {
        // Sorts the caller's array, which the percentiles need: of 200 times, p99 is the one at
        // index 198.
        Array.Sort(times);
        return new()
        {
            ["mean"] = Math.Round(times.Average(), 2),
            ["p50"] = Math.Round(times[times.Length / 2], 2),
            ["p99"] = Math.Round(times[times.Length * 99 / 100], 2),
        };
    }
}
