/*
 * Keeps one row for each private room in step with the chat data. Refresh drops and adds rows
 * first, then lets each row rewrite its sort name, its mark and its unread count, and only then
 * lays the list out. A press on a row goes to PrivateChat, which either opens that room or, if it
 * is open already, shows the partner's card.
 */
using System.Globalization;

namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>The player's private rooms, the one with the newest post above.</summary>
public abstract class PrivateRoomList<TRow> : PlayerList<TRow>
    where TRow : PrivateRoomRow
{
    private PublicProfile? m_highlighted;

    public virtual void Refresh(PrivateChat chat)
    {
        var rooms = ClientContext.ChatData!.PrivatePartitions;
        // ToList takes a copy, because Remove changes the rows while the loop runs.
        foreach (var row in Rows.Where(row => !rooms.Contains(row.ChatProfile)).ToList())
            Remove(row);
        foreach (var room in rooms.Where(room => Find(room.Profile.Id) == null))
            Add().Initiate(chat, room);
        foreach (var row in Rows)
            row.Refresh();
        Reposition();
        // Scrolls only when the open room has changed, so a refresh for a new post doesn't move
        // the list.
        if (m_highlighted != chat.Partner && chat.Partner != null && Find(chat.Partner.Id).IsAlive(out var open))
            ScrollTo(open);
        m_highlighted = chat.Partner;
    }
}

public abstract class PrivateRoomRow : PlayerRow
{
    private const string DateFormat = "yyyy-MM-dd-HH-mm-ss";

    [FromTemplate] private SceneObject m_chosen = null!;
    private PrivateChat m_chat = null!;

    public ChatProfile ChatProfile { get; private set; } = null!;

    public void Initiate(PrivateChat chat, ChatProfile room)
    {
        (m_chat, ChatProfile, Profile) = (chat, room, room.Profile);
        ShowPartner();
        UpdateName();
    }

    public void Refresh()
    {
        // Runs from year to second with padded fields, so comparing names as text compares the
        // times.
        Name = ChatProfile.Date.ToString(DateFormat, CultureInfo.InvariantCulture);
        m_chosen.SetActive(m_chat.IsWith(Profile));
        ShowUnread(ChatProfile.Unread);
    }

    public void OnClick()
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntListSelect);
        m_chat.OnSelectParticipantInList(Profile, State);
    }

    /// <summary>What stays the same: flag, rank, head.</summary>
    protected abstract void ShowPartner();

    protected abstract void ShowUnread(int count);
}
