/*
 * Plays a template in place of a movie file: "Video/intro.mp4" finds the template "intro". The
 * constructor registers a clip of 0.5 seconds, and Step advances by tenths of a second, so 4
 * frames are still within it and 8 are past it.
 */
namespace Engine.Tests;

public sealed class MovieTests : IDisposable
{
    readonly EngineHost host = EngineHost.Headless();
    readonly MoviePlayer player = new SceneObject("screen", typeof(MoviePlayer)).GetComponent<MoviePlayer>()!;
    int finished;

    public MovieTests()
    {
        player.Finished = () => finished++;
        Templates.Register("intro", () => Templates.Read("view intro\n  clip show 0.5 once default\n    alpha 0:0 0.5:1"));
        host.Step();
    }

    public void Dispose() => host.Dispose();

    void Step(int frames)
    {
        for (int i = 0; i < frames; i++)
            host.Step(0.1f);
    }

    [Fact]
    public void A_template_plays_as_long_as_it_moves()
    {
        Assert.True(player.Open("Video/intro.mp4"));
        Step(4);
        Assert.Equal((true, true, 0), (player.IsPlaying, player.HasPicture, finished));
        Step(4);
        // At its natural end the last picture stays and Finished is called once.
        Assert.Equal((false, true, 1), (player.IsPlaying, player.HasPicture, finished));
        player.Play();
        Step(2);
        // Stopped after 0.2 seconds: the picture goes, and Finished is not called even later.
        player.Stop();
        Step(8);
        Assert.Equal((false, false, 1), (player.IsPlaying, player.HasPicture, finished));
    }

    [Fact]
    public void An_unknown_movie_keeps_nobody_waiting()
    {
        // Opening succeeds and the end follows in the next frame, so code that waits for Finished
        // goes on.
        Assert.True(player.Open("unknown.mp4"));
        Step(1);
        Assert.Equal((false, 1), (player.IsPlaying, finished));
    }
}
