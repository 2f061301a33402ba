/*
 * Adds a page built from a text template to the GUI root, works its tabs, drop-down and recycled
 * list, and then opens the main screen's shared windows one after another. Play runs the steps in
 * a single session, so each step has to close what it opened; the closing check looks at the
 * window manager for a leftover. Windows answer through callbacks that write to a local or a list,
 * which the step compares once its clicks are done. NumberRow fills the list's rows and is also
 * what the scrolling step reads to learn where the list stands.
 */
namespace Walks;

/// <summary>The windows and controls that all pages share, each at three sizes of the game's window.</summary>
internal sealed class WindowsWalk : Walk
{
    /// <summary>
    /// The steps find parts of this page by name, as in choice/mBtnDropdown, or by component type,
    /// so a renamed part or a second UILoopGrid ahead of this one would send them astray.
    /// </summary>
    private const string Page = """
        view sample like=ui_page depth=400
          group body
            use ui_tab_row tabs anchor=top-left pos=450,-24
            use ui_dropdown choice anchor=top-right pos=-130,-24
            scroll list bar size=600x0 anchor=left pos=300,0 spany=0,64
              group rows size=0x0 anchor=top pos=0,-31 : UILoopGrid
                + UILoopGrid itemTemplate=row cellWidth=600 cellHeight=62
                use ui_row row off
        """;

    private const string LongText = "Every victory in a region adds to the influence of your faction there. " +
        "When the turn ends, the faction with more influence takes the region, and all who fought for it share the prize.";

    private static MainScreen Main => ClientMainContext.Screen;

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        var page = LoomTools.AddChild(Main.GUIDispatcher.GUIRoot, Templates.Read(Page))!;
        // Choose has to come first, because it fills the list that Scroll moves.
        Choose(page);
        Scroll(page);
        ReadNotes();
        StackWindows();
        ConfirmByCode();
        AnswerQuestions();
        ReadExplanations();
        Expect(!Main.WindowManager.IsHasActiveWindow, "no window is left in the stack");
    }

    private void Choose(SceneObject page)
    {
        var tabs = page.GetComponentInChildren<TabBtnGroup>()!;
        tabs.InitTabs(3, 0, null, (tab, index) => tab.SetBtnText($"Tab {index + 1}"));
        tabs.SetRedHint(1, true);
        var choice = page.GetComponentInChildren<UIDropdownScrollList>()!;
        choice.items = new() { [0] = "Land", [1] = "Sea", [2] = "Air" };
        choice.InitList();
        // Each entry equals its own index, so the text of a row tells its place: the last of the
        // thousand reads "Row 999."
        page.GetComponentInChildren<UILoopGrid>()!.CreateScrollView(Enumerable.Range(0, 1000).ToList(), typeof(NumberRow));

        // Labels count from one and indices from zero, so "Tab 3" must give index 2.
        ClickText("Tab 3");
        ExpectEqual(2, tabs.curIndex, "the tab");
        Click("choice/mBtnDropdown");
        PictureAtAllSizes("controls", "sample");
        ClickText("Air");
        ExpectEqual("Air", choice.value, "the choice");
    }

    private void Scroll(SceneObject page)
    {
        // Rows are reused, so their order in the tree says nothing; the top row is the smallest
        // gridIndex among those that can be seen. Min throws if no row is in sight.
        int FirstRow() => page.GetComponentsInChildren<NumberRow>().Where(row => Sight.WhyUnseen(row) == null).Min(row => row.gridIndex);

        foreach (var (width, height) in UsualSizes)
        {
            Resize(width, height);
            // The list hangs at the page's left side, so the pointer goes to a quarter of the
            // width and keeps the page's height.
            var middle = Sight.PlaceOf(page) with { X = width / 4 };
            int before = FirstRow();
            Wheel(middle, -10);
            // The list glides on after the wheel, and a row read too early would be one it merely
            // passes.
            Pass(2);
            int wheeled = FirstRow();
            Drag(middle, middle + new Vector2(0, height / 4));
            Pass(2);
            // The wheel must move the list by at least six rows and the drag by at least three
            // more: from row 0, a wheel to row 12 passes, and the drag must then reach row 15. The
            // list isn't reset between sizes, so each round starts where the last one ended.
            Expect(before + 5 < wheeled && wheeled + 2 < FirstRow(), $"wheel and drag scroll on from row {before}, not to {wheeled} and {FirstRow()}");
        }
        var bar = Point("listBar");
        // Y grows upwards, so zero is the window's lower edge and the bar is pulled to the end of
        // the list.
        Drag(bar, bar with { Y = 0 });
        WaitForText("Row 999.");
        PictureAtAllSizes("list-end", "sample");
        // Counts inactive rows too, so fewer than 20 objects serve all thousand entries.
        Expect(page.GetComponentsInChildren<NumberRow>(true).Length < 20, "the rows are recycled");
        var list = page.GetComponentInChildren<UILoopGrid>()!;
        list.MoveToIndex(0);
        Wheel(Sight.PlaceOf(page) with { X = 320 }, -10);
        // Short enough that the list is still gliding when the new one replaces it. The old
        // movement must not carry over, so row 0 has to be on top a second later.
        Pass(0.1f);
        list.CreateScrollView(Enumerable.Range(0, 100).ToList(), typeof(NumberRow));
        Pass(1);
        ExpectEqual(0, FirstRow(), "the first row of another list that came while the last one glided");
    }

    private void ReadNotes()
    {
        // Puts the pointer in place first, since the hint appears beside it.
        Click(new Vector2(1000, 340));
        Main.GUIHint.Show("A hint beside the pointer, for #ico_gold# 250");
        Main.CommonInfoWindow.ShowText("A line in the feed");
        Main.CommonInfoWindow.ShowText("A newer line in the feed");
        Main.CommonMessageWindow.ShowMessage("A floating message");
        PictureAtAllSizes("notes", "window_hint", "window_common_feed", "main_message");
        Click(new Vector2(900, 400));
        // "in the feed" is part of both feed lines, so the wait covers the older and the newer
        // one.
        WaitUntil("all three are gone", () => !Shows("A floating message") && !Shows("in the feed") && !Shows("A hint"));
    }

    private void StackWindows()
    {
        string? typed = null;
        // Four things are opened on top of each other: this input, the lower question, a long
        // message and the waiting window. They are then closed from the top down, which shows that
        // each one beneath comes back, and that the typed text outlasts those above it.
        Main.InputWindow.Show(new GUIInputWindowConfig("Your call sign", "That one is taken.", true, 12, default, TextValidation.None), text => typed = text);
        Type("Falcon");
        PictureAtAllSizes("typing", "window_input");

        // Starts as Ok, so that Custom at the end can only have come from the callback.
        var answer = GUIDialogWindowResult.Ok;
        Main.DialogWindow.ShowLocalized("The lower question", GUIDialogWindowButtons.OkCancel | GUIDialogWindowButtons.Custom, ["Later"],
            GUIManagedWindowDepth.Normal, null, null, args => answer = args.Result);
        Main.DialogWindow.ShowMessage(string.Concat(Enumerable.Repeat(LongText, 10)));
        var waiting = Main.WaitingWindow.Show("Please wait", "The server is thinking", GUIWaitingWindowOptions.None, GUIManagedWindowDepth.Normal, 0);
        PictureAtAllSizes("waiting", "window_waiting");
        Main.WaitingWindow.Close(waiting);
        PictureAtAllSizes("message", "window_dialog");
        Click("window_dialog/buttonOk");
        WaitForText("The lower question");
        PictureAtAllSizes("question", "window_dialog");
        ClickText("Later");
        Click("window_input/buttonOk");
        ExpectEqual((GUIDialogWindowResult.Custom, "Falcon"), (answer, typed), "the answer and what was typed");
    }

    private void ConfirmByCode()
    {
        // Null stands for no answer yet. A wrong code must leave it so, rather than report false.
        bool? isConfirmed = null;
        Main.DialogCodeConfirmWindow.Show(result => isConfirmed = result, "The clan will be disbanded, and its treasury lost.");
        // The code is shown in the question, so its digits are picked out of that label; any other
        // digit there would end up in the code.
        string code = string.Concat(Read("labelTextQuestion").Where(char.IsAsciiDigit));
        Type("0");
        Click("window_code_confirm/buttonOk");
        ExpectEqual(null, isConfirmed, "the answer to a wrong code");
        // Back into the field, where one Backspace removes the single wrong digit. The right code
        // is then sent with Enter, to try the way without the button.
        Click("window_code_confirm/input");
        Key(KeyCode.Backspace);
        Type(code);
        PictureAtAllSizes("code", "window_code_confirm");
        Key(KeyCode.Enter);
        ExpectEqual(true, isConfirmed, "the answer to the right one");
    }

    private void AnswerQuestions()
    {
        // Callbacks add their word in the order they run, so the one comparison at the end also
        // catches a callback that runs twice or out of turn.
        List<string> answers = [];
        Main.GUICommonDialog.Show("Leave the room", "The others will have to find another player.", () => answers.Add("ok"), () => answers.Add("cancel"));
        PictureAtAllSizes("common-dialog", "window_common_dialog");
        Click("window_common_dialog/cancel");

        Main.Build<GUIChooseWindow>("window_choice").ShowChooseOkOrCancel(
            "Terms of use", LongText, false, () => answers.Add("agree"), null, null, () => answers.Add("beside"), false, "Agree", "Refuse");
        // A click outside the window reports "beside" but leaves it open, as the pictures and the
        // click on "Agree" still need it.
        Click(new Vector2(40, 40));
        PictureAtAllSizes("choice", "window_choice");
        ClickText("Agree");

        var loading = Main.ResourceLoadingWindow.Show("Downloading maps", 0, "", () => answers.Add("stop"))!;
        Main.ResourceLoadingWindow.ChangeProgress(loading, 0.4f, "8 of 20 MB");
        PictureAtAllSizes("download", "window_resource_loading");
        Click("window_resource_loading/buttonCancel");
        ExpectEqual("cancel beside agree stop", string.Join(' ', answers), "the answers");
    }

    private void ReadExplanations()
    {
        Main.BigHint.Show("Influence", LongText, true);
        PictureAtAllSizes("big-hint", "window_big_hint");
        Click("window_big_hint/closeButton");

        Click(new Vector2(700, 500));
        // The double brackets hold the links, parted by a bar. The second one, Settings, is
        // pressed below and must bring up the settings window.
        Main.GUIHint.Show("You need more gold for that.[[<battle>Fight|<settings>Settings]]");
        PictureAtAllSizes("hint-with-links", "window_hint");
        Hold(Point("link_buttons/second"), 0.3f);
        WaitUntil("the link has opened its page", () => Main.GUIDispatcher.ActiveWindow is GUIMainSettingsWindow);

        string rules = string.Concat(Enumerable.Range(1, 8).Select(number => $"[e8b64c]Rule {number}[-]\n{LongText}\n"));
        // "The end." comes after eight long rules, so finding it after the wheel shows that the
        // text scrolls to its last line.
        Main.CommonRuleWindow.ShowRule("Rules", "<font>A match costs </font><icon>ico_gold@common@24@24</icon><font> 20.</font>\n" + rules + "The end.");
        PictureAtAllSizes("rules", "window_rule");
        Wheel(Sight.PlaceOf(Find("window_rule")), -30);
        WaitForText("The end.");
        Click("window_rule/btnBack");
    }
}

internal sealed class NumberRow : LoopGridBaseItem
{
    public override void FillItem(System.Collections.IList datas, int index, int gridIndex, int lineIndex)
    {
        base.FillItem(datas, index, gridIndex, lineIndex);
        // A row is filled again for another entry as the list moves, so label and heading are set
        // on every call; otherwise the former entry's text would stay.
        Transform.Find("label")!.GetComponent<UILabel>()!.Text = datas[index] is { } entry ? $"Row {entry}." : "None";
        // The heading is optional: a row without one is finished here.
        if (!Transform.Find("heading").IsAlive(out var heading))
            return;
        heading.SetActive(m_titleData != null);
        heading.GetComponent<UILabel>()!.Text = $"{m_titleData}";
    }
}
