/*
 * Covers small helpers around a scene: the singleton and back key handling of InputKeyManager, the
 * size of the interface, fetching a single component, scene loading and limited sounds. Each test
 * runs on a headless engine and moves it on with host.Step where work is left to a later frame.
 * Errors logged on the way land in log, where a test can count them or demand that there are none.
 */
using com.stonecrow.common.logging;
using com.stonecrow.common.resources;
using com.stonecrow.ember.utils;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.scenes;
using com.stonecrow.vyr.services;
using com.stonecrow.vyr.sounds;
using Engine;

namespace Client.Tests.common;

[Collection("engine")]
public sealed class SceneHelperTests : IDisposable
{
    /// <summary>
    /// Made before the engine and disposed after it, so errors logged while the engine shuts down
    /// are still captured.
    /// </summary>
    private readonly LogCapture log = new(DebugLevel.Error);
    private readonly EngineHost host = EngineHost.Headless();

    public void Dispose()
    {
        host.Dispose();
        log.Dispose();
    }

    [Fact]
    public void A_second_singleton_removes_itself_and_leaves_the_first()
    {
        var first = new SceneObject("first").AddComponent<InputKeyManager>();
        var second = new SceneObject("second").AddComponent<InputKeyManager>();
        host.Step();
        Assert.True(second == null);
        Assert.Same(first, InputKeyManager.Instance);
        SceneObject.DestroyNow(first.SceneObject);
        Assert.Null(InputKeyManager.Instance);
    }

    [Fact]
    public void The_back_key_goes_to_the_handler_on_top_even_when_that_throws()
    {
        var keys = new SceneObject("keys").AddComponent<InputKeyManager>();
        string heard = "";
        // b adds its letter while the exception is being built, so the press is on record even
        // though the handler fails.
        Action a = () => heard += "a", b = () => throw new InvalidOperationException(heard += "b");
        void Press()
        {
            host.KeyDown(KeyCode.Escape);
            host.Step();
            host.KeyUp(KeyCode.Escape);
            host.Step();
        }

        Array.ForEach([b, a, b], keys.AddCallback);
        // Insert puts c beneath the others, and it is heard once they are gone.
        keys.Insert(() => heard += "c");
        // The first entry was never registered, so removing it changes nothing and b is heard
        // twice. One removal is enough for b although it was added twice; then come a and, at the
        // last press, c. Both throws of b are logged, which makes the two entries.
        foreach (var done in new[] { () => { }, b, a, a })
        {
            Press();
            keys.RemoveCallback(done);
        }
        Assert.Equal(("bbac", 2), (heard, log.Entries.Count));
    }

    /// <summary>
    /// The interface is at least 1280 by 720 units. A wider window keeps the height, 720 * 2340 /
    /// 1080 = 1560, and a narrower one keeps the width, 1280 * 768 / 1024 = 960.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, 1280, 720)]
    [InlineData(2340, 1080, 1560, 720)]
    [InlineData(1024, 768, 1280, 960)]
    public void A_wide_window_gets_a_wider_interface_and_a_narrow_one_a_higher(int width, int height, int unitsWide, int unitsHigh)
    {
        var root = new SceneObject("root", typeof(UIRoot), typeof(UIRootWidthAdjustment)).GetComponent<UIRoot>()!;
        host.Resize(width, height);
        host.Step();
        Assert.Equal((unitsWide, unitsHigh), (root.ManualWidth, (int)MathF.Round(UIRootWidthAdjustment.Instance!.UIScreenResolution.Y)));
    }

    /// <summary>
    /// Surplus components are removed with an error. When there is none, Required adds one
    /// silently, StrictlyRequired adds one and reports it, and RequiredButWithoutAdding just
    /// reports.
    /// </summary>
    [Theory]
    [InlineData(3, GetterComponentOption.NotNecessarily, 1, "Multiple components BoxCollider (3)")]
    [InlineData(0, GetterComponentOption.NotNecessarily, 0, null)]
    [InlineData(0, GetterComponentOption.Required, 1, null)]
    [InlineData(0, GetterComponentOption.RequiredButWithoutAdding, 0, "Component BoxCollider is not found")]
    [InlineData(0, GetterComponentOption.StrictlyRequired, 1, "Component BoxCollider is not found")]
    public void An_object_is_left_with_one_component_at_most(int before, GetterComponentOption option, int after, string? fault)
    {
        var target = new SceneObject("it", [.. Enumerable.Repeat(typeof(BoxCollider), before)]);
        var result = EmberUtils.GetComponentOnce<BoxCollider>(target, option);
        Assert.Equal((after, after == 1, fault), (target.GetComponents<BoxCollider>().Length, result.Component != null, result.Error?.Message));
    }

    [Fact]
    public void A_scene_that_failed_to_load_can_be_asked_for_again()
    {
        var before = ApplicationUtils.CurScene;
        int attempts = 0;
        // Fails at each load and counts, so the numbers show that the second request really tried
        // again.
        Templates.Register("BattleLogoutScene", () => throw new InvalidOperationException($"attempt {++attempts}"));
        for (int attempt = 1; attempt <= 2; attempt++)
        {
            ApplicationUtils.LoadScene(VyrScene.BattleLogout);
            // CurScene names the new scene as soon as it is asked for and falls back to the old
            // one when loading fails. Without that fallback the scene would seem to be current
            // already.
            Assert.Equal(VyrScene.BattleLogout, ApplicationUtils.CurScene);
            for (int frame = 0; frame < 10; frame++)
                host.Step();
            Assert.Equal((before, attempt), (ApplicationUtils.CurScene, attempts));
        }
        Assert.Throws<ArgumentException>(() => ApplicationUtils.LoadScene(VyrScene.BattleReplay));
    }

    [Fact]
    public void Twenty_limited_sounds_play_at_most_and_stopping_them_leaves_the_music()
    {
        AudioHelper.InitializeScene(new SceneObject("sounds").Transform);
        AudioHelper.AddAdditionalController(AdditionalAudioControllerType.BattleSounds);
        AudioHelper.AddAdditionalController(AdditionalAudioControllerType.MainMusics);
        var kinds = Enum.GetValues<AudioGroups.SoundGroups>();
        AudioHelper.PlayMainMenuMusic();
        // Asking for the same music again must not start it twice; the Single below would fail.
        AudioHelper.PlayMainMenuMusic();

        var playing = kinds.Select(kind => AudioHelper.PlayLimitedSound(kind)).Where(sound => sound != null).ToList();
        // One sound is asked for per group, and the requests beyond the limit return null.
        Assert.Equal(AudioHelper.PlayAudioMaxCount, playing.Count);
        playing[0]!.Stop(0);
        // The stopped sound makes room for another after this step.
        host.Step();
        Assert.True(AudioHelper.PlayLimitedSound(kinds[^1]) != null);

        AudioHelper.DeinitializeScene();
        host.Step();
        // Deinitializing the scene ends the limited sounds, but the menu music plays on.
        Assert.Equal("ItemMusicMenu", Assert.Single(Audio.Playing).Id);
        Assert.Empty(log.Entries);
    }
}
