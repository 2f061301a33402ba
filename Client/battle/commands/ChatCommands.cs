/*
 * Shows chat, voice chat, surrender and an alliance's defeat to the player. Where a command has an
 * Initiate, it copies ids and values out of the model's objects; Apply runs later, looks the sides
 * up by id and updates the chat markers, the battle news, a dialog or the Lua UI. The commands
 * share no fields and meet only in ClientBattleContext and BattleNews. Command objects are used
 * again, so an Initiate has to set each field that its Apply reads.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public sealed class LCChatMessageSend : LastCommand, IInitiate<int, int, int, int, Point2i, string, ChatStyle, string, int>
{
    /// <summary>
    /// A message with this string id isn't shown, even if it carries a text.
    /// </summary>
    private const int NoText = -1;

    private int m_sideId, m_stringId, m_substringId, m_markerId, m_receiverSideId;
    private Point2i m_cell;
    private string m_text = "", m_senderName = "";
    private ChatStyle m_chatStyle;

    /// <summary>What observers say is for the two between whom it passes, and an observer hears only the side that he watches.</summary>
    private bool IsForOthers => m_chatStyle is ChatStyle.Ob or ChatStyle.ObSystem
        && ((m_sideId != ClientBattleContext.CurrentSideId && m_receiverSideId != ClientBattleContext.CurrentSideId)
            || (m_chatStyle == ChatStyle.Ob && m_receiverSideId == ClientBattleContext.ObSide?.Id && !IsOwnSide(m_sideId)));

    public void Initiate(int sideId, int stringId, int substringId, int markerId, Point2i cell, string text, ChatStyle chatStyle, string senderName,
        int receiverSideId) =>
        (m_sideId, m_stringId, m_substringId, m_markerId, m_cell, m_text, m_chatStyle, m_senderName, m_receiverSideId) =
        (sideId, stringId, substringId, markerId, cell, text, chatStyle, senderName, receiverSideId);

    protected override void Apply()
    {
        // With side 3 current, an Ob message from 5 to 7 stops here, since neither end is 3. From
        // 5 to 3 it passes, unless 3 is the id of ObSide and 5 isn't the player's own side.
        if (IsForOthers || m_stringId == NoText)
            return;
        // An id up to PlayerSideIdMax is looked up as a side; a higher one is an observer, found
        // by id and sender name.
        var sender = m_sideId <= ClientBattleContext.PlayerSideIdMax ? GetSide(m_sideId) : ClientBattleContext.GetObSide(m_sideId, m_senderName);
        // Only the Team style asks whether the sender is an ally. A null text becomes an empty one
        // before it is escaped.
        if (m_chatStyle != ChatStyle.Team || BattleEntityUtils.IsAllySide(sender))
            Screen.ChatMarkerManager.Add(sender, m_stringId, m_substringId, m_markerId, m_cell, TextMarkup.Escape(m_text ?? ""), m_chatStyle, m_receiverSideId);
    }
}

public sealed class LCChatMessageCloseSend : InstantCommand
{
    protected override void Apply()
    {
        // The details window is updated only while it is alive, but Lua is told in either case.
        if (BattleNews.OpenDetails.IsAlive(out var details))
            details.UpdateInputClose();
        LuaManager.Instance.SendMsgToLua("BATTLE_CHAT_STATE_CHANGE", "");
    }
}

public sealed class LCChatVoiceSend : InstantCommand, IInitiate<BattleSide, bool>
{
    private int m_sideId, m_memberId;
    private bool m_memberIdChanged;

    /// <summary>
    /// The member id is copied now, so a later change of the side's VoiceMemberId doesn't reach
    /// this command.
    /// </summary>
    public void Initiate(BattleSide side, bool memberIdChanged) => (m_sideId, m_memberId, m_memberIdChanged) = (side.Id, side.VoiceMemberId, memberIdChanged);

    protected override void Apply()
    {
        if (m_memberIdChanged)
            Welcome();
        if (BattleNews.OpenDetails.IsAlive(out var details))
            details.UpdateMicClose(m_sideId);
    }

    private void Welcome()
    {
        if (GetSide(m_sideId).CloseChatVoice)
            VoiceSDK.ForbidMemberVoice(m_memberId, true, VoiceSDK.RoomName);
        var members = ClientBattleContext.DicVoiceMemberInit;
        // A side that isn't listed is left out: adding it would change which sides the check below
        // waits for.
        if (members.ContainsKey(m_sideId))
            members[m_sideId] = true;
        // If 1 is true and 2 is false, the report waits until side 2 is marked. The count is
        // tested because an empty dictionary contains no false either.
        if (members.Count > 0 && !members.ContainsValue(false))
            VoiceReportUtil.SetReportedPlayerInfo();
    }
}

public sealed class LCChatVoiceReportResultSend : InstantCommand, IInitiate<BattleSide, string>
{
    private int m_sideId;
    private string m_strInfo = "";

    public void Initiate(BattleSide side, string strInfo) => (m_sideId, m_strInfo) = (side.Id, strInfo);

    protected override void Apply()
    {
        // Any player can send this text, and it is shown as the system's.
        if (!BattleStartModeHelper.IsOB)
            BattleNews.Post(GetSide(m_sideId), TextMarkup.Escape(m_strInfo ?? ""));
    }
}

public sealed class LCAllySurrender : LastCommand, IInitiate<int, int>
{
    private const int HeaderText = 4977, AllyLeftText = 4978, LeftGoldText = 300002, GaveUpText = 300008;

    private int m_side, m_resource;

    public void Initiate(int side, int resource) => (m_side, m_resource) = (side, resource);

    protected override void Apply()
    {
        // An unknown side id ends the command before any dialog or news.
        if (!ClientBattleContext.Sides.TryGetValue(m_side, out var side))
            return;
        if (!BattleStartModeHelper.IsOB && BattleEntityUtils.IsAllySide(side))
            Panels.PopupDialog.Show(Texts.Get(HeaderText), Texts.Get(AllyLeftText), false, false);
        // A resource of 250 gives the text with name and amount; 0 or less gives the one with the
        // name alone.
        var name = Hud.ColoredName(side, side.Name);
        // Of what went with the headquarters the allies have been told already.
        BattleNews.Post(side, m_resource > 0 ? Texts.Format(LeftGoldText, name, m_resource) : Texts.Format(GaveUpText, name));
        if (BattleNews.OpenDetails.IsAlive(out var details))
            details.UpdateAliveState(m_side);
    }
}

/// <summary>An alliance has lost, and its players go on watching.</summary>
public sealed class LCAllianceToOB : InstantCommand, IInitiate<BattleAlliance>
{
    /// <summary>
    /// The text itself is the key handed to FixedTexts.Get, so changing a character changes the
    /// lookup.
    /// </summary>
    private const string IsOutText = "已被淘汰出局";

    private int m_allianceId;

    public void Initiate(BattleAlliance alliance) => m_allianceId = alliance.Id;

    protected override void Apply()
    {
        LuaManager.Instance.SendMsgToLua("DLD_ALLIANCE_LOST", "");
        // The list pattern needs at least one side and names the first; an alliance without sides
        // posts nothing.
        if (ClientBattleContext.Description?.BattleType == BattleTypes.MATCHING_CHAOS && ClientBattleContext.Alliances[m_allianceId].Sides is [var side, ..])
            BattleNews.Post(side, TextMarkup.Escape(side.Name) + FixedTexts.Get(IsOutText));
        if (ClientBattleContext.OwnSide.Alliance.Id == m_allianceId)
            LuaManager.Instance.SendMsgToLua("DLD_LOST", "");
    }
}
