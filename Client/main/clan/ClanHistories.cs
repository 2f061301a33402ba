/*
 * Fetches the clan's history when the list is enabled and turns each entry into a coloured line
 * with its local time. Choosing an entry that has a player shows him in the right column, and
 * having none chosen brings back the general text there.
 */
namespace com.stonecrow.vyr.scenes.main.gui.clan;

/// <summary>What has happened in the clan, in the server's order.</summary>
public sealed class GUIMainClanHistoryList : ChoiceList<GUIMainClanHistoryItem, ClanHistory>, IClanHidable
{
    public void Show()
    {
        SceneObject.SetActive(true);
        ActiveItem = null;
    }

    /// <summary>The server is asked whenever the list comes into sight.</summary>
    protected override void OnEnabled()
    {
        // A refusal and an answer without history both end as an empty list, with no error shown.
        if (!ClientMainContext.IsWarm)
            MainUI.AskWhenFree<ClanHistoryAnswer>(
                this, new ClanHistoryRequest(), answer => ShowEntries(answer.Confirm ? answer.History ?? [] : [], entry => entry.Id));
    }

    protected override void OnChosen(GUIMainClanHistoryItem? row)
    {
        // An entry without a player leaves the right column as it is.
        if (row == null)
            ClanPage.Right.ShowClanHistoryInfo();
        else if (row.Entry.ProfileObj is { } player)
            ClanPage.Right.ShowClanHistoryPlayerInfo(player);
    }
}

public sealed class GUIMainClanHistoryItem : ChoiceRow<ClanHistory>
{
    [FromTemplate] private UILabel m_labelName = null!;

    /// <summary>Its arguments are names, which are shown as they stand, and references to texts.</summary>
    public static string MakeMessageFromHistory(ClanHistory entry) => Texts.Format(
        entry.Str, ReadArgument(entry.StrParam1), ReadArgument(entry.StrParam2), entry.IntParam1, entry.IntParam2, entry.IntParam3);

    /// <summary>
    /// Hours have no leading zero, so five past nine in the morning reads 9:05. The colour tags go
    /// around the finished message, whose text arguments are already escaped, so markup in a name
    /// isn't taken for a tag.
    /// </summary>
    public static string MakeMessageFromHistoryWithDate(ClanHistory entry) =>
        $"[fdb100]{Utils.SCToLocalTime(entry.Dt):dd.MM H:mm}[-]  [bfdfe2]{MakeMessageFromHistory(entry)}[-]";

    protected override void Fill(int place) => m_labelName.Text = MakeMessageFromHistoryWithDate(Entry);

    /// <summary>
    /// Expanding comes first, since escaping could change a reference before it is resolved. A
    /// missing argument becomes empty text.
    /// </summary>
    private static string ReadArgument(string? argument) => TextMarkup.Escape(Texts.Expand(argument ?? ""));
}

public sealed class GUIMainClanHistoryInfo() : ClanTextPanel(1609, 1610);
