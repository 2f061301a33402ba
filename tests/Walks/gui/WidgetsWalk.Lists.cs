/*
 * Tries the shared lists, grids and pagers, each on a page of its own, by dragging, turning the
 * wheel and clicking as a player would. Every method opens its layout, fills it through the
 * widget's own methods or a Lua script, and then checks which rows are shown and what the
 * callbacks were given. Play calls them in turn, and each Open replaces the page before, so they
 * share no more than that page and the pointer's usual place.
 */
using System.Collections.Specialized;

namespace Walks;

internal sealed partial class WidgetsWalk
{
    /// <summary>
    /// The centre of the sample page in screen units, with y growing upwards. Positions in the
    /// layouts count from it, so a widget at pos=0,-150 is met at 640,180.
    /// </summary>
    private static readonly Vector2 Middle = new(640, 330);

    /// <summary>
    /// Groups of different lengths, an empty one among them, have to scroll under their titles, and
    /// each arrow may show only while there is something left in its direction.
    /// </summary>
    private void ScrollTitledGrids()
    {
        var grid = Open<UILoopGrid>("""
            scroll list bar size=900x500
              group cells pos=-300,219 : UILoopGrid
                + UILoopGrid itemTemplate=cell cellWidth=300 cellHeight=62 maxPerLine=3 splitePadding=40 upArrow=up downArrow=down
                use ui_row cell off size=294x56
                  label heading size=280x30 anchor=top-left pivot=left pos=4,20 font=18 bold upper color=gold align=left
            use ui_icon_button up pos=510,220
              sprite icon image=ico_up
            use ui_icon_button down pos=510,-220
              sprite icon image=ico_down
            """);
        // Group n holds (n + 4) % 6 numbers from n * 100 on. Group 0 has 0 to 3, group 2 has none
        // and must still show its title, and group 19 ends with 1904, the very last row. The
        // dictionary is an ordered one because the groups are expected in the order they were
        // added.
        var groups = new OrderedDictionary();
        for (int group = 0; group < 20; group++)
            groups[$"Group {group}."] = Enumerable.Range(group * 100, (group + 4) % 6).ToList();
        grid.CreateScrollView(groups, typeof(NumberRow));
        WaitForText("Group 2.");
        Expect(!IsShown("sample/up"), "nothing leads up from the start");
        Click("sample/down");
        Find("sample/up");
        Picture("titled-grid");
        Wheel(Middle, -60);
        // The last row of all, so the arrow down has nothing to lead to any more.
        WaitForText("Row 1904.");
        WaitUntilGone("sample/down");
        Expect(Shows("Group 19."), "the last group has its title");
    }

    /// <summary>
    /// Entries stand two to a line, and lines of 300 in a width of 900 leave three lines, or six
    /// entries, in sight. The numbers expected below follow from that.
    /// </summary>
    private void ScrollGridOfScript()
    {
        var grid = Open<UILoopGridLua>("""
            scroll list dir=h size=900x140
              group cells pos=-300,31 : UILoopGridLua
                + UILoopGridLua size=300,62 maxPerLine=2
            """);
        var view = grid.SceneObject.AddComponent<UIHierarchy>();
        // Ten cells serve a hundred entries: five lines of two, of which three are in sight, so
        // the grid has to use the cells again as it moves.
        for (int i = 0; i < 10; i++)
            view.widgets.Add(new() { item = LoomTools.AddChild(grid.SceneObject, Templates.Read("part cell like=ui_row size=294x56"))!.Transform });
        using var lua = new LuaEnv(_ => null);
        // The grid counts its cells from 0 and a Lua table from 1, hence cells[cell + 1]. It is
        // asked for entry 41 of 100.
        lua.DoString("""
            function Fill(grid, view)
                local cells = {}
                for i, widget in ipairs(view.widgets) do cells[i] = widget.item end
                grid:CreateScrollView(cells, 41, 100, function(cell, entry)
                    UIUtil.GetChildByName(cells[cell + 1], "UILabel", "label", true).Text = "Entry " .. entry .. "."
                end, false)
            end
            """, "grid");
        lua.Require("Fill").Call(grid, view);
        Expect(Shows("Entry 40.") && Shows("Entry 45.") && !Shows("Entry 46."), "the line of the entry asked for stands first");
        Drag(Middle + new Vector2(300, 0), Middle);
        Pass(2);
        int line = grid.MoveToNearIndex();
        Expect(line > 20, "the drag has moved the grid");
        grid.MoveToIndex(99);
        Picture("grid-of-script");
        Expect(Shows("Entry 94.") && Shows("Entry 99."), "the grid stops at its end");
    }

    private void TurnPages()
    {
        var pager = Open<UIDragPage>("""
            scroll pages dir=h size=600x300 list=grid cell=600x300 : UIDragPage
              + UIDragPage pageWidth=600 pageNums=3 autoSwitch=no switchInterval=1
              use ui_section first size=600x300
              use ui_section second size=600x300
              use ui_section third size=600x300
            """);
        string[] names = ["first", "second", "third"];
        // A drag of 40 is too short and springs back, one of 120 turns the page, and a further one
        // on the last page changes nothing. Page numbers begin at 1, the array of names at 0.
        foreach (var (way, number) in new[] { (-40, 1), (-120, 2), (-120, 3), (-120, 3), (120, 2) })
        {
            Drag(Middle, Middle + new Vector2(way, 0));
            Pass(2.5f);
            // The place is checked besides the number, because the index could change without the
            // page coming to rest in the middle.
            ExpectEqual((number, Middle.X), (pager.pageIndex, MathF.Round(Sight.PlaceOf(Find("pages/" + names[number - 1])).X)),
                $"the page after a drag by {way}, and its place");
        }
        pager.autoSwitch = true;
        // From page 2 it goes on to 3, then turns round at the last page and again at the first
        // instead of jumping.
        foreach (int number in new[] { 3, 2, 1, 2 })
        {
            int before = pager.pageIndex;
            WaitUntil("the page turns by itself", () => pager.pageIndex != before);
            ExpectEqual(number, pager.pageIndex, "the page");
        }
    }

    /// <summary>
    /// The list asks for its pages through Answer, which records each number, so the order of the
    /// requests can be checked at the end.
    /// </summary>
    private void FetchPages()
    {
        const int Entries = 20;
        var list = Open<UIScrollPageList>("""
            scroll list bar size=600x400 list=table padding=0,3 : UIScrollPageList
              + UIScrollPageList elementHeight=62 pageSize=10 itemPrefab=row noRequestFound=nothing
              use ui_row row off
            label nothing text="No battles yet" size=400x40 font=20 color=quiet align=center
            """);
        List<UILabel> rows = [];
        List<int> asked = [];
        int entries = Entries;
        void Answer(int number)
        {
            asked.Add(number);
            // With 20 entries the pages 1 and 2 have rows, but page 3 would begin at 20, and 20 <
            // 20 is false. The list is then told that nothing came, and no rows are made.
            if (list.OnReceivedPage((number - 1) * 10 < entries, number))
                list.MakeList(10, number);
        }
        void Pull(int way)
        {
            // First the bar is dragged to the end of the list, then the list itself 130 beyond it,
            // which is what asks for another page. A way of 1 pulls at the lower end, -1 at the
            // upper one.
            Drag(Point("listBar"), Point("listBar") - new Vector2(0, way * 300));
            Drag(Middle, Middle + new Vector2(0, way * 130));
            Pass(2);
        }

        // The first callback keeps the label of each row as it is made, and the second finds it
        // again by the row's index. This holds only while rows are made in the order of their
        // indices.
        list.Show(Answer, (row, _) => rows.Add(row.GetComponentInChildren<UILabel>()!), (index, number) => rows[index].Text = $"Battle {number}.");
        Pull(1);
        WaitForText("Battle 15.");
        Picture("second-page");
        Pull(1);
        Pull(-1);
        // Two pulls at the lower end ask for pages 2 and 3, and the one at the top starts again
        // with page 1.
        ExpectEqual("1 2 3 1", string.Join(' ', asked), "the pages asked for");
        entries = 0;
        // Without entries page 1 has no rows either, so the two callbacks for rows can be null.
        list.Show(Answer, null, null);
        Expect(Shows("No battles yet") && !Shows("Battle 1."), "an empty list says so");
    }

    private void UseSmallLists()
    {
        var cards = Open<Cards>("""
            scroll cards dir=h size=600x160 pos=0,-150 list=grid cell=220x160 : Cards
              + Cards itemTemplate=card
              use ui_section card off size=208x150
            use ui_fixed_dropdown order pos=-200,200
              panel dropDownList
                grid itemParent
                  use ui_dropdown_entry newest
                    label label text=Newest
                  use ui_dropdown_entry oldest
                    label label text=Oldest
            """);
        cards.Show(["One", "Two", "Three", "Four", "Five", "Six", "Seven", "Eight"]);
        // No entry has the index -1, so the check below can't pass unless the callback has run.
        int chosen = -1;
        page!.GetComponentInChildren<DropDownList>()!.InitDropDownList(0, (_, _, index) => chosen = index);
        Click("order/btnMain");
        Picture("small-lists");
        ClickText("Oldest");
        ExpectEqual((1, "Oldest"), (chosen, Read("order")), "the choice");
        // The row is 600 wide and a card 220, so not quite three of the eight fit.
        Expect(Shows("One") && !Shows("Eight"), "the row begins with its first card");
        Wheel(new Vector2(640, 180), -10);
        WaitForText("Eight");
    }

    private void ChooseFaction()
    {
        var record = Open<GUIMainProfileDetailsTournament>("""
            use profile_record record pos=-200,0 : GUIMainProfileDetailsTournament
              + GUIMainProfileDetailsTournament hintPerc=.
            use faction_dropdown army pos=160,78
            """);
        // 3 of 8 are 37.5 percent, which is shown rounded up.
        record.Initiate(stars: 12, battle: 8, win: 3);
        WaitForText("38%");
        int chosen = 0;
        page!.GetComponentInChildren<SwitchFraction>()!.SetCallBack(side => chosen = side);
        Click("army/mBtnDropdown");
        Picture("factions");
        ClickText("Evolvers");
        ExpectEqual((Fraction.EVOLVERS_ID, "Evolvers"), (chosen, Read("army")), "the choice");
    }

    /// <summary>
    /// The same kinds of widget as above, but filled and answered by Lua, so that calls and
    /// callbacks cross between the script and the widgets in both directions.
    /// </summary>
    private void RunPageOfScript()
    {
        var tabs = Open<TabBtnGroup>("""
            use ui_tab_row pos=0,250
            label counted size=200x30 pos=-300,180 : GUIIncreasingValueLabel
              + GUIIncreasingValueLabel label=.
            group rich pos=0,195 : LoomRichContentLabel
            scroll pages dir=h size=400x200 pos=-250,0 list=grid cell=400x200 : UIDragPage
              + UIDragPage pageWidth=400 pageNums=2 autoSwitch=no
              use ui_section first size=400x200
              use ui_section second size=400x200
            scroll list size=500x200 pos=250,0 list=table padding=0,3 : UIScrollPageList
              + UIScrollPageList elementHeight=62 pageSize=10 itemPrefab=row noRequestFound=nothing
              use ui_row row off size=500x56
            label nothing
            """);
        using var lua = new LuaEnv(_ => null);
        // The list's request is answered at once with three rows. The tab callback returns early
        // for index 0, so only the other tab turns the page and opens the dialog.
        lua.DoString("""
            function Fill(page, tabs)
                local function Part(class, name) return UIUtil.GetChildByName(page, class, name, true) end
                local pages, list, rows = Part("UIDragPage", "pages"), Part("UIScrollPageList", "list"), {}
                Part("GUIIncreasingValueLabel", "counted"):SetValue(750)
                Part("LoomRichContentLabel", "rich").SetContent = "<font>Written by a script</font>"
                list:Show(
                    function(number) if list:OnReceivedPage(true, number) then list:MakeList(3, number) end end,
                    function(row) table.insert(rows, UIUtil.GetChildByName(row.Transform, "UILabel", "label", true)) end,
                    function(index, number) rows[index + 1].Text = "Line " .. number .. "." end)
                tabs:InitTabs(2, 0, function(_, _, index)
                    if index == 0 then return end
                    pages:NextPage()
                    ClientMainContext.Screen.DialogWindow:ShowMessage("Now on page " .. pages.pageIndex)
                end, function(tab, index) UIUtil.GetChildByName(tab.Transform, "UILabel", "label", true).Text = "Tab " .. index end)
            end
            """, "page");
        lua.Require("Fill").Call(page!.Transform, tabs);
        WaitForText("750");
        Expect(Shows("Written by a script") && Shows("Line 2."), "the script has filled its page");
        Picture("page-of-script");
        ClickText("Tab 1");
        WaitForText("Now on page 2");
        ClickText("OK");
        // The dialog belongs to the main screen and not to the sample page, so the next Open
        // wouldn't take it away.
        WaitUntil("the dialog is gone", () => !Main.WindowManager.IsHasActiveWindow);
    }

    /// <summary>
    /// Gives the generic list fixed types, so that a layout can name it. Show makes one item per
    /// title and lays them out once, after the last.
    /// </summary>
    private sealed class Cards : GUIAbstractDynamicList<string, UIWidget>
    {
        public void Show(string[] titles)
        {
            foreach (string title in titles)
                CreateItem().GetComponentInChildren<UILabel>()!.Text = title;
            Reposition();
        }
    }
}
