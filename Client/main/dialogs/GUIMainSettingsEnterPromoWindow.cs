/*
 * Takes a code of up to 20 characters, sends it on Enter or OK, and closes when the answer comes.
 * A success is listed in the info feed through Describe, a refusal is shown as a warning.
 */
namespace com.stonecrow.vyr.client.gui.managedwindow;

/// <summary>Redeems a code. It only tells what the code has brought: the server pushes the new balances.</summary>
public sealed class GUIMainSettingsEnterPromoWindow : GUIMainTextWindow
{
    private const int LongestCode = 20;
    private const string EnterCodeText = "请输入兑换码", CodeRefusedText = "领取失败！";

    /// <summary>
    /// Parts that end in a comma are joined, so 50 gold and 3 tokens give "金币:50,代币:3,"; the caller
    /// trims the last comma.
    /// </summary>
    public static string Describe(Goods goods) =>
        string.Concat((goods.GiveBoosts ?? []).Select(boost => FixedTexts.Get("特效卡:") + Texts.Expand(boost.Name) + ","))
        + Amount("金币:", goods.GiveGold, ",") + Amount("点数:", goods.GiveCredits, ",")
        + Amount("代币:", goods.GiveTokens, ",") + Amount("技能点:", goods.GiveSkillPoints, "");

    public IGUIManagedWindowHandle? Show() => Push("");

    protected override string Trim(string text) => Cut(text, code => code.Length <= LongestCode);

    protected override void Begin()
    {
        m_header.Text = FixedTexts.Get(EnterCodeText);
        // Fill has just shown the OK button, and the empty text must hide it again.
        OnTyping();
    }

    protected override void OnTyping()
    {
        // OnUpdate shows the button before this call, so hiding it is all that is left to do.
        if (Entered == "")
            m_okButton.ShowHidden();
    }

    protected override void OnTyped() => OnOkClick();

    protected override void OnOkClick() =>
        MainUI.Ask<RedeemCodeAnswer>(new RedeemCodeRequest { Code = Entered }, MessageWaiterOptions.ShowWaitingWindow, OnPromoCodeAnswerReceived, End);

    /// <summary>
    /// An amount of zero or less adds nothing.
    /// </summary>
    private static string Amount(string name, int amount, string after) => amount > 0 ? FixedTexts.Get(name) + amount + after : "";

    private void OnPromoCodeAnswerReceived(RedeemCodeAnswer answer)
    {
        End();
        if (answer.Success)
            MainUIEventHelper.InfoFeed.AddMessage(
                Describe(answer.Goods).TrimEnd(','),
                InfoFeedIconNames.Store, InfoFeedIconColors.White, FeedbackNotificatorHelper.IFMain, GUIInfoFeedReconstructor.Uncounted);
        else
            MainUI.Warn(answer.ErrorCode ?? FixedTexts.Get(CodeRefusedText));
    }
}
