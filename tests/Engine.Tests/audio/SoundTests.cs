/*
 * Plays sounds from a small sound book through a whole host and checks when they end, what they
 * report, and how loud they are heard. The constructor writes sounds.txt, starts a host on that
 * folder and sets up a controller that carries the ids, without which nothing can be played. Play
 * attaches a sound to parent and writes its callbacks into notes. Time passes in Step alone, so
 * the moments in the notes can be foretold.
 */
using System.IO;

namespace Engine.Tests;

public sealed class SoundTests : IDisposable
{
    const string Sounds = """
        CatTest fade=0.5
          sound short
            sine time=0.2
          sound engine* loop=1
            noise
        CatWorld world
          sound gun loop=1
            noise
        CatMusic fade=1
          music tune chords=Am;F every=0.5
            sine
        """;

    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    readonly EngineHost host;
    readonly SceneObject parent;
    readonly List<string> notes = [];

    /// <summary>
    /// The file has to exist before the host is created on its folder. The controller is kept over
    /// scenes and parent is not, so a scene change takes away what the sounds hang on but not the
    /// right to play them.
    /// </summary>
    public SoundTests()
    {
        File.WriteAllText(Path.Combine(folder, "sounds.txt"), Sounds);
        host = new(new HeadlessPlatform(640, 480), folder);
        Templates.Register("next", () => new SceneObject("next"));
        var controller = new SceneObject("controller", typeof(SoundController));
        controller.GetComponent<SoundController>()!.Items = ["short", "engine*", "gun", "tune"];
        SceneObject.KeepOverScenes(controller);
        parent = new SceneObject("parent");
    }

    public void Dispose()
    {
        host.Dispose();
        Directory.Delete(folder, true);
    }

    PlayingSound Play(string id, float delay = 0, float start = 0)
    {
        PlayingSound sound = Audio.Play(id, default, parent.Transform, 1, delay, start)!;
        // Rounded to tenths of a second, which hides the length of a single frame.
        sound.Stopped = ended => notes.Add($"stopped {ended.Id} {MathF.Round(Clock.RealTime, 1)}");
        sound.CompletelyPlayed = _ => notes.Add("played out");
        return sound;
    }

    /// <summary>
    /// The step gives the new listener a frame before a test asks what is heard.
    /// </summary>
    Transform Listen()
    {
        Transform ear = new SceneObject("ear", typeof(AudioListener)).Transform;
        Step(0.01f);
        return ear;
    }

    /// <summary>
    /// Runs 100 frames for a second, so Step(0.01f) is one frame.
    /// </summary>
    void Step(float seconds)
    {
        for (int i = 0; i < seconds * 100; i++)
            host.Step(0.01f);
    }

    [Theory]
    [InlineData("short", "wait", "stopped short 0.2,played out")]
    [InlineData("short", "pause", "stopped short 0.7,played out")]
    [InlineData("engine1", "wait", "")]
    [InlineData("engine1", "cut", "stopped engine1 0")]
    [InlineData("engine1", "stop", "stopped engine1 0.5")]
    [InlineData("engine1", "stop and cut", "stopped engine1 0")]
    [InlineData("engine1", "destroy parent", "stopped engine1 0")]
    [InlineData("engine1", "destroy sound", "stopped engine1 0")]
    [InlineData("engine1", "change scene", "stopped engine1 0")]
    public void A_sound_ends_exactly_once(string id, string how, string expected)
    {
        // "wait" has no case below: the sound is left alone.
        PlayingSound sound = Play(id);
        switch (how)
        {
            case "cut":
                sound.Stop(0);
                break;
            case "stop and cut":
                // A cut overrides a fade that is already under way, so the end comes at 0 and not
                // at 0.5.
                sound.Stop();
                Audio.Stop(id, 0);
                break;
            case "stop":
                sound.Stop();
                // The longer fade must not prolong the first one, which takes the 0.5 seconds of
                // CatTest.
                sound.Stop(3);
                break;
            case "destroy parent":
                SceneObject.Destroy(parent);
                break;
            case "destroy sound":
                SceneObject.Destroy(sound);
                break;
            case "change scene":
                SceneLoader.Load("next");
                break;
            case "pause":
                // Half a second of pause moves the end from 0.2 to 0.7. A paused sound does not
                // count as playing.
                sound.IsPaused = true;
                Assert.Empty(Audio.Playing);
                Step(0.5f);
                sound.IsPaused = false;
                break;
        }
        Step(3);
        // Ends a loop that nothing has stopped, at 3 seconds. In the other cases the sound is
        // over, and a further Stop must not add a note.
        sound.Stop(0);
        if (expected == "")
            expected = "stopped engine1 3";
        Assert.Equal(expected, string.Join(',', notes));
        // Nothing sets the variable to null; the comparison itself treats an ended sound as null.
        Assert.True(sound == null && Audio.Playing.Count == 0);
    }

    [Fact]
    public void Delay_and_start_move_the_end()
    {
        // The delay of 1 plus the 0.2 of the sound, less the 0.1 skipped at its start, gives 1.1.
        Play("short", delay: 1, start: 0.1f);
        Step(2);
        Assert.Equal(["stopped short 1.1", "played out"], notes);
    }

    [Fact]
    public void Music_takes_the_place_of_music_and_lives_on_over_scenes()
    {
        PlayingSound first = Audio.PlayMusic("tune")!;
        SceneLoader.Load("next");
        Step(0.5f);
        Assert.True(first.IsPlaying && first.Category == "CatMusic");
        PlayingSound second = Audio.PlayMusic("tune")!;
        // Longer than the fade of 1 second in CatMusic, so the first tune is gone and the second
        // remains.
        Step(1.1f);
        Assert.Equal([second], Audio.Playing);
        Audio.StopMusic(0);
        // No step lies between: with a fade of 0 the music is over when the call returns.
        Assert.True(second == null);
    }

    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(1, 0.96f, 1)]
    [InlineData(-16, 1, 0.4f)]
    [InlineData(20, 0.25f, 1)]
    [InlineData(200, 0, 0)]
    public void A_sound_moves_over_with_its_place(float x, float left, float right)
    {
        Listen();
        // The nearer side stays at full volume while the farther one drops: 20 to the right leaves
        // 0.25 on the left. At 200 neither side hears anything.
        Assert.Equal((left, right), Rounded(host.AudioSystem.Hear(true, new(x, 0, 0), 1)));

        static (float, float) Rounded((float Left, float Right) heard) => (MathF.Round(heard.Left, 2), MathF.Round(heard.Right, 2));
    }

    [Fact]
    public void Only_what_is_heard_makes_others_of_its_kind_softer()
    {
        Transform ear = Listen();
        // Two guns far away and one at the ear. They loop, so none ends while the shares are
        // compared.
        PlayingSound[] guns = Array.ConvertAll(new[] { 200, 200, 0 }, x => Audio.Play("gun", new(x, 0, 0))!);
        float[] Shares() => Array.ConvertAll(guns, gun => MathF.Round(host.AudioSystem.ShareOf(gun), 2));
        Assert.Equal([1, 1, 1], Shares());
        ear.Position = new(200, 0, 0);
        // Now the first two are heard. A gun's share falls with the heard ones started before it:
        // none gives 1, one gives 0.75, two give 0.62. The third is softened although it is itself
        // out of hearing.
        Assert.Equal([1, 0.75f, 0.62f], Shares());
    }

    [Fact]
    public void Only_what_an_active_controller_carries_can_be_played()
    {
        // No sound is called engine7; the pattern "engine*" provides it, with the category it
        // stands under.
        Assert.Equal(new SoundItem("engine7", "CatTest", true, 0.5f), Audio.Find("engine7"));
        Assert.False(Audio.IsValid("None"));
        SceneObject.Find("controller")!.SetActive(false);
        Assert.True(Audio.Play("short") == null && Audio.PlayMusic("tune") == null);
        Assert.Empty(host.ErrorLines);
    }
}
