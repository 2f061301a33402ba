/*
 * Checks widgets and their helpers one at a time. Views are built from short template texts; a
 * test then acts on a component through its properties, through messages such as OnClick, or
 * through the host's pointer and keys, and compares value, callbacks and what is shown. Pointer
 * input is followed by a step before the result is read, while the effects of messages and keys
 * are read back at once.
 */
namespace Engine.Tests;

public class WidgetTests
{
    [Theory]
    [InlineData(0, 0.456f, 0.456f)]
    [InlineData(5, 0.456f, 0.5f)]
    [InlineData(0, 7, 1)]
    [InlineData(0, float.NaN, 0)]
    public void A_bar_takes_a_value(int steps, float value, float taken)
    {
        // Five steps mean stops at 0, 0.25, 0.5, 0.75 and 1, so 0.456 goes to 0.5. Values above 1
        // end at 1, and NaN counts as 0.
        using var scene = new InterfaceScene();
        UIProgressBar bar = scene.Show($"view page\n  bar it steps={steps} value=0.25 size=100x10").GetComponentInChildren<UIProgressBar>()!;
        int reports = 0;
        bar.Changed = () => reports++;
        bar.Value = value;
        bar.Value = value;
        Assert.Equal((taken, 1, taken), (bar.Value, reports, ((UISprite)bar.Foreground!).FillAmount));
    }

    [Theory]
    [InlineData(TextValidation.None, 0, "a 1.5-", "a 1.5-")]
    [InlineData(TextValidation.None, 3, "ab😀c", "ab")]
    [InlineData(TextValidation.Integer, 0, "-1.5-a6", "-156")]
    [InlineData(TextValidation.Decimal, 0, "-1.5.6", "-1.56")]
    [InlineData(TextValidation.LettersAndDigits, 0, "a-1 中", "a1中")]
    [InlineData(TextValidation.Name, 0, " Ann  O'Hara 1", "Ann O'Hara ")]
    public void A_field_takes_a_text(TextValidation allowed, int limit, string text, string taken)
    {
        // The emoji takes two chars, so a limit of 3 would cut it in half and it is left out
        // whole. A minus stays only at the start, a decimal keeps its first point, and a name
        // loses leading and doubled spaces but keeps one at the end.
        using var scene = new InterfaceScene();
        UITextField field = scene.Show($"view page\n  input it limit={limit} allow={allowed}").GetComponentInChildren<UITextField>()!;
        field.Value = text;
        Assert.Equal((taken, taken, taken), (field.Validate(text), field.Value, field.Label!.Text));
    }

    [Fact]
    public void A_field_is_written_with_keys_and_clipboard()
    {
        using var scene = new InterfaceScene();
        UITextField field = scene.Show("view page\n  input it limit=8 hint=Name size=200x30").GetComponentInChildren<UITextField>()!;
        Assert.Equal("Name", field.Label!.Text);
        field.IsSelected = true;
        ITextReceiver keys = scene.Host.InputSystem.TextReceiver!;
        keys.Type("ac");
        keys.Press(KeyCode.Left, false);
        // Composed text shows in the label at the caret, between a and c, but enters the value
        // only when it is typed.
        keys.Compose("b");
        Assert.Equal(("ac", "abc"), (field.Value, field.Label.Text));
        keys.Type("b");
        scene.Host.Platform.Clipboard = "12345\n6";
        // Without its line break the clipboard still holds 6 characters, and 3 + 6 exceed the
        // limit of 8. The result a fits only if the paste leaves abc alone: Backspace then takes b
        // and Delete takes c.
        keys.Press(KeyCode.V, true);
        keys.Press(KeyCode.Backspace, false);
        keys.Press(KeyCode.Delete, false);
        Assert.Equal("a", field.Value);
        string submitted = "";
        field.Submitted = () => submitted = field.Value;
        keys.Press(KeyCode.Enter, false);
        Assert.Equal(("a", false, null), (submitted, field.IsSelected, scene.Host.InputSystem.TextReceiver));
    }

    [Fact]
    public void A_button_shows_its_state_and_relays_clicks()
    {
        using var scene = new InterfaceScene();
        UIButton button = scene.Show("view page\n  button it image=button").GetComponentInChildren<UIButton>()!;
        UISprite sprite = button.GetComponent<UISprite>()!;
        int clicks = 0;
        button.Clicked = () => clicks++;
        var shown = new List<string> { sprite.SpriteName };
        foreach ((string message, bool value) in new[] { ("OnHover", true), ("OnPress", true), ("OnPress", false), ("OnHover", false) })
        {
            button.SceneObject.Send(message, value);
            shown.Add(sprite.SpriteName);
        }
        button.SceneObject.Send("OnClick");
        button.IsEnabled = false;
        // This click must not count: clicks stays 1, and the collider is switched off along with
        // the button.
        button.SceneObject.Send("OnClick");
        Assert.Equal("button button_hover button_down button_hover button button_off", string.Join(' ', shown.Append(sprite.SpriteName)));
        Assert.Equal((1, false), (clicks, button.GetComponent<BoxCollider>()!.Enabled));
    }

    [Fact]
    public void A_slider_follows_the_pointer()
    {
        using var scene = new InterfaceScene();
        UISlider slider = scene.Show("view page\n  slider it size=200x20 pos=100,0 steps=11").GetComponentInChildren<UISlider>()!;
        scene.Host.Step();
        scene.Host.PointerDown(new(680, 360));
        scene.Host.Step();
        // The slider spans 0 to 200 right of the middle at 640, so the pointer at 680 is 40 / 200
        // = 0.2 along it, which is one of the 11 stops.
        Assert.Equal((0.2f, 680f), (slider.Value, scene.Host.Platform.PixelSize.X / 2 + slider.Thumb!.Transform.Position.X));
        // Past the right end and off the bar in height, the held pointer still drags, and the
        // value ends at 1.
        scene.Host.PointerMove(new(1200, 500));
        scene.Host.Step();
        Assert.Equal(1, slider.Value);
    }

    [Fact]
    public void A_list_opens_and_gives_the_chosen_item()
    {
        using var scene = new InterfaceScene();
        SceneObject page = scene.Show("view page\n  dropdown it items=East;West image=button size=200x30");
        UIDropDown list = page.GetComponentInChildren<UIDropDown>()!;
        Assert.Equal("East", list.Value);
        list.SceneObject.Send("OnClick");
        Assert.True(list.IsOpen);
        Array.Find(page.GetComponentsInChildren<UILabel>(), label => label.Text == "West")!.Transform.Parent!.SceneObject.Send("OnClick");
        Assert.Equal(("West", false, "West"), (list.Value, list.IsOpen, list.GetComponentInChildren<UILabel>()!.Text));
    }

    // Safe area, window and height of the interface; what the sides keep free, and the part of the width that is left for a margin.
    [Theory]
    [InlineData(1280, 1280, 720, 720, 0, 0, 1, 1)]
    [InlineData(2250, 2340, 1080, 720, 30, 30, 0.9615385f, 1)]
    [InlineData(2000, 2000, 1080, 720, 100, 0, 0.96f, 1)]
    [InlineData(1440, 1440, 1080, 960, 100, 0, 1, 1.3333333f)]
    public void Interface_keeps_clear_of_the_screens_sides(int safeWidth, int width, int height,
        int activeHeight, int margin, int proposed, float share, float backgroundScale)
    {
        var safe = new Rect(0, 0, safeWidth, height);
        // In the second case 90 pixels are lost, which are 60 units at 720 / 1080, so each side
        // gets 30.
        Assert.Equal(proposed, LoomTools.MarginFor(safe, width, activeHeight));
        // With 30 on each side of 1560 units, 1500 / 1560 = 0.9615 is left. In the third case 100
        // a side would leave 0.85, but the share stops at 1920 / 2000 = 0.96, the width of 16:9.
        // The fourth screen is narrower than that and gives up nothing.
        Assert.Equal(share, LoomTools.SafeShare(safe, new(width, height), activeHeight, margin), 0.0001f);
        // A 4:3 area needs a background larger by (16 / 9) / (4 / 3) = 1.3333; the wider ones keep
        // 1.
        Assert.Equal(backgroundScale, LoomTools.BackgroundScaleFor(safe), 0.0001f);
    }

    [Fact]
    public void Copies_of_a_template_take_name_and_layer_as_asked()
    {
        using var scene = new InterfaceScene();
        SceneObject parent = scene.Show("view page"), row = Templates.Read("part row off layer=world pos=5,5");
        // The overload for scene objects gives the copy the parent's layer; the one for transforms
        // keeps the template's layer and marks the name.
        SceneObject copy = LoomTools.AddChild(parent, row)!, other = LoomTools.AddChildWithoutLayerChange(parent, row)!,
            third = LoomTools.AddChild(parent.Transform, row);
        Assert.Equal(("row", parent.Layer, "row", row.Layer, "row (copy)", row.Layer),
            (copy.Name, copy.Layer, other.Name, other.Layer, third.Name, third.Layer));
        Assert.Equal((true, Vector3.Zero), (copy.ActiveInHierarchy, copy.Transform.LocalPosition));
        LoomTools.Destroy(copy.Transform);
        Assert.Equal(2, parent.Transform.ChildCount);
        Assert.Null(LoomTools.AddChild(parent, null));
    }

    [Fact]
    public void Unknown_sprites_draw_nothing_and_expected_ones_get_a_tile()
    {
        using var scene = new InterfaceScene();
        UISprite sprite = new SceneObject("it").AddComponent<UISprite>();
        sprite.SpriteName = "no_such_sprite";
        Assert.Null(sprite.Sprite);
        sprite.SpriteName = "ico_gold";
        Assert.Equal((64, 64), (sprite.Sprite!.Width, sprite.Sprite.Height));
        sprite.SpriteName = "medal_unheard_of";
        Assert.NotNull(sprite.Sprite);
        sprite.SpriteName = "panel";
        Assert.Equal(14, sprite.Sprite.BorderLeft);
    }

    /// <summary>Red all over for a tenth of a second, then with one blue corner, which is all that the second picture holds.</summary>
    [Fact]
    public void Animated_pictures_change_with_time()
    {
        const string gif = "R0lGODlhAgACAIEAAP8AAAAAAAAAAAAAACH/C05FVFNDQVBFMi4wAwEAAAAh+QQACgAAACwAAAAAAgACAAAIBgABCAQQEAAh+QQAHgAAACwAAAAAAQABAIH/AAAAAP8AAAAAAAAIBAADBAQAOw==";
        using var scene = new InterfaceScene();
        UITexture target = scene.Show("view page\n  texture it : UIAnimatedPicture").GetComponentInChildren<UITexture>()!;
        UIAnimatedPicture player = target.GetComponent<UIAnimatedPicture>()!;
        player.Play(Convert.FromBase64String(gif));
        // The array is fetched once and read after each step, so new frames have to be written
        // into the same pixels.
        Color32[] pixels = ((Texture2D)target.MainTexture!).Pixels;
        Color32 red = new(255, 0, 0), blue = new(0, 0, 255);
        Assert.Equal([red, red, red, red], pixels);
        scene.Host.Step(0.11f);
        Assert.Equal([blue, red, red, red], pixels);
        scene.Host.Step(0.11f);
        Assert.Equal(blue, pixels[0]);
        // Now 0.42 seconds have passed and the animation has begun again with red, while at 0.22
        // the second picture was still shown.
        scene.Host.Step(0.2f);
        Assert.Equal(red, pixels[0]);

        byte[] claimsToBeHuge = Convert.FromBase64String(gif);
        // Bytes 6 to 9 of a GIF hold width and height, which now read 65535 each.
        claimsToBeHuge.AsSpan(6, 4).Fill(255);
        foreach (byte[] bad in new[] { [1, 2, 3], claimsToBeHuge })
        {
            player.Play(bad);
            Assert.True(target.MainTexture == null);
            Assert.Null(Texture2D.Decode(bad));
        }
    }
}
