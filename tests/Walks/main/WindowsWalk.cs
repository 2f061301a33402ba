/*
 * Builds a page with tabs, a drop-down and a long list from a template, works it with pointer and
 * wheel, and then piles several windows above it. Play runs both halves in turn: UseControls adds
 * the page and leaves it standing, and StackWindows opens its windows afterwards. Row is the
 * component that the page's grid fills with entries. Both halves change the window's size on the
 * way, to 1024 by 768 and then to 1920 by 1080, so the later steps meet a changed layout.
 */
using System.Collections;

namespace Walks;

/// <summary>The windows and controls that all pages share, also while the game's window changes its size.</summary>
internal sealed class WindowsWalk : Walk
{
    /// <summary>
    /// The list is 540 high and a cell 62, so about nine rows fit. The row at the end is switched
    /// off, as it only serves the grid as a template, found by its name.
    /// </summary>
    private const string Page = """
        view sample like=ui_page depth=400
          group body
            use ui_tab_row tabs anchor=top-left pos=450,-24
            use ui_dropdown choice anchor=top-right pos=-130,-24
            scroll list size=600x540 anchor=top-left pos=300,-334
              group rows size=0x0 pos=0,239 : UILoopGrid
                + UILoopGrid itemTemplate=row cellWidth=600 cellHeight=62
                use ui_row row off
        """;

    private static MainScreen Main => ClientMainContext.Screen;

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        UseControls();
        StackWindows();
    }

    private void UseControls()
    {
        var page = LoomTools.AddChild(Main.GUIDispatcher.GUIRoot, Templates.Read(Page))!;
        var tabs = page.GetComponentInChildren<TabBtnGroup>()!;
        // The index starts at zero, so "Tab 3" has index 2, which is what curIndex must say after
        // the click.
        tabs.InitTabs(3, 0, null, (tab, index) => tab.GetComponentInChildren<UILabel>()!.Text = $"Tab {index + 1}");
        var choice = page.GetComponentInChildren<UIDropdownScrollList>()!;
        choice.items = new() { [0] = "Land", [1] = "Sea", [2] = "Air" };
        choice.InitList();
        page.GetComponentInChildren<UILoopGrid>()!.CreateScrollView(Enumerable.Range(0, 1000).ToList(), typeof(Row));

        ClickText("Tab 3");
        ExpectEqual(2, tabs.curIndex, "the tab");
        Click("choice/mBtnDropdown");
        Pass(0.5f);
        Picture("controls");
        ClickText("Air");
        ExpectEqual("Air", choice.value, "the choice");

        Wheel(new Vector2(300, 360), -20);
        Pass(2);
        Expect(!Shows("Row 3."), "the wheel has scrolled the list");
        Drag(new Vector2(300, 500), new Vector2(300, 200));
        Resize(1024, 768);
        Pass(2);
        // About nine of the 1000 entries are in sight; fewer than 20 components mean that the grid
        // reuses its cells instead of making one for each entry.
        Expect(page.GetComponentsInChildren<Row>().Length < 20, "the rows are recycled");
        Main.GUIHint.Show("A hint beside the pointer");
        Main.CommonMessageWindow.ShowMessage("A floating message");
        Main.CommonInfoWindow.ShowText("A line in the feed");
        Pass(0.6f);
        Picture("scrolled");
        Click(new Vector2(900, 400));
        WaitUntil("the message is gone", () => !Shows("A floating message"));
    }

    private void StackWindows()
    {
        string? typed = null;
        Main.InputWindow.Show(new GUIInputWindowConfig("Your call sign", null, true, 12, default, TextValidation.None), text => typed = text);
        Click("window_input/inputText");
        Type("Falcon");
        Picture("typing");

        // Starts with the answer that isn't expected, so Cancel at the end proves that the lower
        // question's callback ran.
        var answer = GUIDialogWindowResult.Ok;
        Main.DialogWindow.Show("The lower question", GUIDialogWindowButtons.OkCancel, null, args => answer = args.Result);
        // Goes to the same dialog window while the question is still unanswered. It has to lie on
        // top, and the question must come back once it is closed.
        Main.DialogWindow.ShowMessage("The upper message, which is long enough to need a second line in its box.");
        var waiting = Main.WaitingWindow.Show("Please wait", GUIWaitingWindowOptions.None, GUIManagedWindowDepth.Normal, 0);
        Pass(1);
        Picture("waiting");
        Main.WaitingWindow.Close(waiting);
        Resize(1920, 1080);
        WaitForText("The upper message");
        Picture("dialog");
        Click("window_dialog/buttonOk");
        WaitForText("The lower question");
        Click("window_dialog/buttonCancel");
        // The input window was opened first and is closed last, so its text has to outlive the
        // dialogs and the new size.
        Click("window_input/buttonOk");
        // The page from UseControls is still there and must not count as an active window.
        ExpectEqual((GUIDialogWindowResult.Cancel, "Falcon", false), (answer, typed, Main.WindowManager.IsHasActiveWindow), "the answers and whether a window is left");
    }

    private sealed class Row : LoopGridBaseItem
    {
        public override void FillItem(IList datas, int index, int gridIndex, int lineIndex)
        {
            base.FillItem(datas, index, gridIndex, lineIndex);
            // A reused cell still holds its former text, so it is written at each filling. The
            // full stop ends the number: "Row 3." isn't found in "Row 30.".
            GetComponentInChildren<UILabel>()!.Text = $"Row {datas[index]}.";
        }
    }
}
