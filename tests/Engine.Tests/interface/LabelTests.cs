/*
 * Checks how labels measure, wrap and shrink their text and how colour codes and icon codes are
 * taken out of it. Sizes are read right after a property is set, mostly without running a frame,
 * so layout has to happen on demand. CountIcons finds the icons by comparing the quads a label
 * writes with its visible letters.
 */
namespace Engine.Tests;

public class LabelTests
{
    const string Pangram = "The quick brown fox jumps over the lazy dog";

    /// <summary>
    /// Compared by value, so one assert covers text, width and height.
    /// </summary>
    readonly record struct Expected(string Printed, int Width, int Height);

    // Sizes are the same on every system, with and without fonts for the letters.
    static readonly Dictionary<string, (LabelOverflow Overflow, string Text, Expected Size)> sizes = new()
    {
        ["free"] = (LabelOverflow.ResizeFreely, "Tank", new("Tank", 48, 24)),
        ["free with two lines"] = (LabelOverflow.ResizeFreely, "Tank\nTanks", new("Tank\nTanks", 59, 48)),
        ["free and empty"] = (LabelOverflow.ResizeFreely, "", new("", 0, 0)),
        ["free Chinese"] = (LabelOverflow.ResizeFreely, "部队前进", new("部队前进", 80, 24)),
        ["free without font"] = (LabelOverflow.ResizeFreely, "\u3400", new("\u3400", 20, 24)),
        ["a selector takes no width"] = (LabelOverflow.ResizeFreely, "Tank\uFE0F", new("Tank\uFE0F", 48, 24)),
        ["codes take no width"] = (LabelOverflow.ResizeFreely, "[ff0000]Ta[00ff0080]n[-]k[-]", new("Tank", 48, 24)),
        ["broken codes are text"] = (LabelOverflow.ResizeFreely, "[ff00]#ico_#", new("[ff00]#ico_#", 119, 24)),
        ["high"] = (LabelOverflow.ResizeHeight, Pangram, new("The quick \nbrown fox \njumps over \nthe lazy \ndog", 110, 120)),
        ["high Chinese"] = (LabelOverflow.ResizeHeight, "部队正在前进，指挥官！", new("部队正在前\n进，指挥\n官！", 110, 72)),
        ["cut"] = (LabelOverflow.Clamp, Pangram, new("The quick \nbrown fox ", 110, 50)),
        ["shrunk"] = (LabelOverflow.Shrink, Pangram, new("The quick brown \nfox jumps over \nthe lazy dog", 110, 50)),
        ["a long word isn't broken"] = (LabelOverflow.Shrink, "Reconnaissance", new("Reconnaissance", 110, 50)),
    };

    /// <summary>
    /// At font size 20 a line is 24 high and a Chinese letter 20 wide. In "high Chinese" five
    /// letters fit into 110; the second line stops after four, as otherwise the closing mark would
    /// begin the third.
    /// </summary>
    public static TheoryData<string> SizeCases => new(sizes.Keys);

    [Theory]
    [MemberData(nameof(SizeCases))]
    public void Size_settles_at_once(string name)
    {
        using var scene = new InterfaceScene();
        // The starting size of 110 by 50 counts only as far as the overflow keeps it: ResizeFreely
        // replaces both, ResizeHeight only the height, Clamp and Shrink neither. Clamp prints the
        // two lines that fit into 50 (2 * 24 = 48), while Shrink makes the letters smaller until
        // three fit.
        UILabel label = new SceneObject("label").AddComponent<UILabel>();
        (label.Width, label.Height, label.FontSize, label.Overflow) = (110, 50, 20, sizes[name].Overflow);
        label.Text = sizes[name].Text;
        Assert.Equal(sizes[name].Size, new(label.PrintedText, label.Width, label.Height));
    }

    [Fact]
    public void The_longest_word_of_a_row_sets_the_size_of_all()
    {
        using var scene = new InterfaceScene();
        // Both labels have the same box, and "even" ties their letter sizes together.
        SceneObject row = scene.Show("""
            part row kind=grid even cell=110x40
              group one
                label label text=Tank size=100x30
              group two
                label label text=Tank size=100x30
            """);
        scene.Host.Step();
        UILabel[] labels = row.GetComponentsInChildren<UILabel>();
        Vector2 usual = labels[0].PrintedSize;
        labels[1].Text = "Reconnaissance and more";
        // The first label's own text didn't change; it shrinks because the longer text beside it
        // has to. No frame runs between the change and the reading.
        Assert.True(labels[0].PrintedSize.X < usual.X);
        labels[1].Text = "Tank";
        // The shared size is worked out anew and not only lowered, so the first label gets its old
        // size back.
        Assert.Equal(usual, labels[0].PrintedSize);
    }

    [Fact]
    public void A_label_grows_with_its_text_up_to_a_limit()
    {
        using var scene = new InterfaceScene();
        UILabel label = new SceneObject("label").AddComponent<UILabel>();
        (label.Width, label.FontSize, label.Overflow, label.GrowsUpTo) = (110, 20, LabelOverflow.ResizeFreely, 200);
        // Without a limit this would be one long line; at 200 it wraps instead.
        label.Text = Pangram;
        Assert.Equal(("The quick brown fox \njumps over the lazy \ndog", true), (label.PrintedText, label.Width <= 200));

        (label.Overflow, label.Width, label.GrowsUpTo) = (LabelOverflow.ResizeHeight, 110, 90);
        // At full size the text takes five lines at this width, 120 high, which is over the limit
        // of 90, so the letters shrink. Blanks stay at the line ends, so removing the breaks gives
        // back the whole text.
        Assert.Equal((Pangram, true), (label.PrintedText.Replace("\n", ""), label.Height <= 90));
        label.Text = "Tank";
        // A short text returns to full size: one line of 24.
        Assert.Equal(24, label.Height);
    }

    [Fact]
    public void Icons_stand_in_gaps_of_the_text()
    {
        using var scene = new InterfaceScene();
        UILabel label = new SceneObject("label").AddComponent<UILabel>();
        label.Overflow = LabelOverflow.ResizeFreely;
        label.Text = "Gold: #ico_gold# 100";
        // The code becomes four blanks, which together with the two around it make six.
        Assert.Equal("Gold:      100", label.Text);
        int width = label.Width;
        // The text read back no longer holds the code. Writing the same text again must neither
        // lose the icon nor change the width.
        label.Text = label.Text;
        Assert.Equal((width, 1), (label.Width, CountIcons(scene, label)));
        label.Text = "#ico_gold##ico_timer#";
        Assert.Equal(("        ", 2), (label.Text, CountIcons(scene, label)));
        // A different text drops the icons of the one before.
        label.Text = "100";
        Assert.Equal(0, CountIcons(scene, label));
    }

    /// <summary>Letters are as many quads as they are, and blanks none.</summary>
    static int CountIcons(InterfaceScene scene, UILabel label)
    {
        var quads = new QuadBuffer();
        label.WriteQuads(quads, new(default, Vector2.One, false));
        _ = scene;
        // "Gold:" and "100" are 8 visible letters, so 9 quads mean one icon.
        return quads.Count - label.PrintedText.Count(letter => !char.IsWhiteSpace(letter));
    }

    [Fact]
    public void What_players_write_carries_no_codes()
    {
        using var scene = new InterfaceScene();
        const string name = "[ff0000]a[b] #ico_gold# [-]";
        UILabel label = new SceneObject("label").AddComponent<UILabel>();
        // Only the code in front is meant to work; those within the name must be printed as
        // letters.
        label.Text = "[00ff00]" + TextMarkup.Escape(name);
        Assert.Equal(name, TextMarkup.Strip(TextMarkup.Escape(name)));
        // Neither an icon nor a joiner character (U+2060) may show up in what is printed.
        Assert.Equal(0, CountIcons(scene, label) + label.PrintedText.Count(letter => letter == '\u2060'));
        // Without Escape the same kinds of codes are removed, icons included.
        Assert.Equal("a 100", TextMarkup.Strip("[ff0000]a[-][b] 100#ico_gold#"));
    }
}
