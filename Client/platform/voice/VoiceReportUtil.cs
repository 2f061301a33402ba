/*
 * Reports the other voice members of a battle in two stages. SetReportedPlayerInfo must first have
 * registered them, or ReportPlayer does nothing. ReportApplyMessageKey asks for a message key, and
 * its answer in OnApplyMessage triggers the report, at most one every 30 seconds.
 */
namespace com.stonecrow.vyr.platform;

/// <summary>Reports what the other players of a battle have said.</summary>
public static class VoiceReportUtil
{
    private const float ReportMinIntervalTime = 30;
    private const int KeyTimeout = 6000;

    private static bool m_isReportedPlayerInfo;
    /// <summary>
    /// Starting at -30 lets a report through even at time 0, as 0 - (-30) is not below 30.
    /// </summary>
    private static float m_lastReportTime = -ReportMinIntervalTime;

    /// <summary>Tells the service who can be reported, once in a run.</summary>
    public static void SetReportedPlayerInfo()
    {
        // With nobody else to report the flag stays false, so a later call can try again.
        if (m_isReportedPlayerInfo || !ClientBattleHelper.IsShowChat(true) || FindOthers() is not [_, ..] others)
            return;
        // Set before the result is known, so a failed registration is logged but not repeated.
        m_isReportedPlayerInfo = true;
        var result = VoiceSDK.SetReportedPlayerInfo([.. others.Select(side => side.OpenId)], [.. others.Select(side => side.VoiceMemberId)], others.Count);
        if (result != 0)
            SCDebug.Error("VoiceSDK SetReportedPlayerInfo fail, ret=" + result);
    }

    public static void ReportApplyMessageKey()
    {
        SCDebug.InfoFmt("VoiceSDK.ApplyMessageKey,ret:{0}", VoiceSDK.ApplyMessageKey(KeyTimeout));
        // Events come from Poll, so a listener added after the request still hears its answer.
        VoiceSDK.AddMessageListener(OnApplyMessage, null, null, null);
    }

    public static void ReportPlayer()
    {
        if (!m_isReportedPlayerInfo || Clock.Time - m_lastReportTime < ReportMinIntervalTime || FindOthers() is not [_, ..] others)
            return;
        // A failed report starts the wait too: after one at 100 seconds, the next can go out at
        // 130.
        m_lastReportTime = Clock.Time;
        var result = VoiceSDK.ReportPlayer([.. others.Select(side => side.OpenId)], others.Count, "");
        if (result != 0)
            SCDebug.Error("VoiceSDK ReportPlayer fail, ret=" + result);
    }

    private static void OnApplyMessage(int code)
    {
        // Removed at the first answer, so that each request leads to one report and listeners do
        // not pile up.
        VoiceSDK.RemoveMessageListener(OnApplyMessage, null, null, null);
        if (code == VoiceSDK.KeyAppliedCode)
            ReportPlayer();
        else
            SCDebug.Error("VoiceSDK ApplyMessageKey fail, ret=" + code);
    }

    private static List<BattleSide> FindOthers() =>
    [
        .. ClientBattleContext.DicVoiceMemberInit
            .Where(member => member.Value && member.Key != ClientBattleContext.OwnSide.Id)
            .Select(member => ClientBattleContext.Sides[member.Key].BattleSide),
    ];
}
