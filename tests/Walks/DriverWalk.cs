/*
 * Checks the walk driver itself by giving it a screen with planted faults. Play first clicks and
 * reads what is in order, to show that the driver works, then passes one faulty deed after another
 * to ExpectFailure, which wants a WalkException with certain words. The deeds share one screen and
 * leave their changes on it, so their order matters.
 */
namespace Walks;

/// <summary>A walk that can't fail is worth nothing: this one breaks a screen on purpose and expects to be told.</summary>
internal sealed class DriverWalk : Walk
{
    /// <summary>
    /// The button "covered" lies at the default position beneath the larger sprite "cover", and
    /// "away" is far to the right. "free" and "note" are in order until the deeds below change
    /// them.
    /// </summary>
    private const string Screen = """
        scene broken
          camera eye ortho=360 near=-5000 far=5000
          group root layer=interface : UIRoot
            panel page
              button free image=button size=200x60 pos=0,100
                label caption text=Free font=20
              button covered image=button size=200x60
              sprite cover image=panel size=300x80 depth=5 hit
              button away image=button size=200x60 pos=5000,0
              label note text=Fine font=20 pos=0,-100
        """;

    protected override void Play()
    {
        var client = AddClient("client");
        client.Do(() => StartGame(() => SceneObject.Clone(Host.TemplateSystem.Read(Screen))));
        client.Do(() => ClickText("Free"));
        string name = "note";
        ExpectEqual("Fine", client.Ask(() => Read(name)), "the note");

        ExpectFailure(client, "is covered by broken (copy)/root/page/cover", () => Click("covered", 1));
        ExpectFailure(client, "is off the screen", () => Click("away", 1));
        ExpectFailure(client, "swallowed", () =>
        {
            // The handler throws inside the click, and the driver must still report it. It stays
            // on the button, so a later click on "free" would fail as well.
            Find("free").AddComponent<GUIClickAction>().OnClickAction = () => throw new InvalidOperationException("swallowed");
            Click("free");
        });
        ExpectFailure(client, "Unknown string id", () => new LocalizationContext { CurrentStrings = { [1] = "one" } }.GetString(2));
        ExpectFailure(client, "Missing template field: CustomWindowRule", () => SceneObject.Clone(Templates.Read("part bare : CustomWindowRule")));
        ExpectFailure(client, "Missing clip: wave", () => Find("free").AddComponent<ClipPlayer>().Play("wave"));
        // This puts the note at the place of the button "free"; the next line moves it to the
        // right edge, where it stays.
        ExpectFailure(client, "\"Fine\" lies on \"Free\"", () => Untidy(new(0, 100, 0)));
        ExpectFailure(client, "note runs off the screen", () => Untidy(new(635, 0, 0)));
        ExpectFailure(client, "Missing sound: hush", () => Audio.Play("hush"));
        ExpectFailure(client, "Missing sprite: blank", () => Show(() => Find("cover").GetComponent<UISprite>()!.SpriteName = "blank"));
        // One text has a placeholder that wasn't filled in, the other is still in Chinese
        // characters.
        foreach (string text in new[] { "{0} gold", "确定" })
            ExpectFailure(client, "Unfinished text", () => Show(() => Find("note").GetComponent<UILabel>()!.Text = text));
    }

    private static void ExpectFailure(OtherClient client, string words, Action deed)
    {
        // Stays so if the deed succeeds, and the check below then fails with "not nothing". That
        // check stands outside the try, or its own failure would be caught. Exceptions of other
        // types pass through.
        string told = "nothing";
        try
        {
            client.Do(deed);
        }
        catch (WalkException failure)
        {
            told = failure.Message;
        }
        Expect(told.Contains(words), $"the walk is told \"{words}\", not {told}");
    }

    private void Untidy(Vector3 placeOfNote)
    {
        Find("note").Transform.LocalPosition = placeOfNote;
        PictureAtAllSizes("untidy", "page");
    }

    private void Show(Action change)
    {
        change();
        // Time has to pass within the deed, so that what a later frame finds wrong is still
        // caught.
        Pass(0.2f);
    }
}
