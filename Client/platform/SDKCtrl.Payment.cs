/*
 * Turns purchase requests into positional lists for the payment service and passes its results on.
 * The three purchase methods hand Pay a send method and a function for their own values; Pay puts
 * three common values in front, or drops the request when no platform account is signed in.
 * Results come back as strings to paySuc and payFail, which also report them to Lua.
 */
namespace com.stonecrow.vyr.platform;

// Purchases. The payment service reads the values of a list by their places.
public partial class SDKCtrl
{
    private const int PaymentScoreType = 46;
    private const string PaidText = "支付成功", NothingBoughtText = "支付失败";

    private static string ZoneId => ClientContext.ZoneID.ToString();

    public void InitPallon() => LoginCtrl.InitPallon(currentLoginRet);

    /// <summary>
    /// Pay puts three values in front, so the service finds ret.pf at index 3 and money at index 9
    /// of ten.
    /// </summary>
    public void doPallonPay(string number, string productid, string money) => Pay(ZintraManager.doPay, (ret, sessionId, sessionType) =>
        [ret.pf, ret.pf_key, number, sessionId, sessionType, ZoneId, money]);

    public void DoPallonBuyGoods(string urlParams, string token, string payitem, string productid, string number, string money) =>
        Pay(ZintraManager.doBuyGoods, (ret, sessionId, sessionType) =>
            [ret.pf, ret.pf_key, number, sessionId, sessionType, productid, ZoneId, urlParams, token, payitem, money]);

    public void doPallonSubscribe(string serviceCode, string serviceName, string productId, string money) =>
        Pay(ZintraManager.doSubscribe, (ret, sessionId, sessionType) =>
            [sessionId, sessionType, ZoneId, ret.pf, ret.pf_key, serviceCode, serviceName, productId, money]);

    /// <param name="s">How much was bought.</param>
    public void paySuc(string s)
    {
        SCDebug.Debug("receivemsg=" + s);
        // With "0" there is no message and no report, yet the balance request below still goes out
        // with amount 0 and Lua gets true.
        if (ApplicationUtils.CurScene == VyrScene.Main && s != "0")
        {
            FloatingMessage.Show(FixedTexts.Get(PaidText));
            TARNELReportUtil.ZemmoTARNELReport(PaymentScoreType, Utils.GetServerTicks().ToString(), 1, "0");
        }
        if (currentLoginRet is not { } ret)
            return;
        // A text that isn't a whole number skips the request only; Lua is still told.
        if (int.TryParse(s, out var amount))
            ClientMainContext.Network?.SendMessageAsync(
                new PallonCheckBalanceRequest { Amount = amount, Platform = (int)ret.platform, Openkey = GetOpenKey(), Pf = ret.pf, PfKey = ret.pf_key });
        LuaEventMgr.Instance.CallFunc(LuaEventDefine.PAY_RESULT, [true]);
    }

    public void payFail(string s)
    {
        // The message needs the main screen; Lua hears of the failure in any scene.
        FloatingMessage.ShowOnMainScreen(FixedTexts.Get(NothingBoughtText));
        LuaEventMgr.Instance.CallFunc(LuaEventDefine.PAY_RESULT, [false]);
    }

    public void PallonNeedLogin(string s)
    {
        if (ApplicationUtils.CurScene is not (VyrScene.Logon or VyrScene.Main) || currentLoginRet == null)
            return;
        LuaManager.Instance.CloseAllLuaView();
        PlatformServices.Accounts.Login(currentLoginRet.platform);
    }

    /// <summary>Every list begins with who sells and who buys.</summary>
    private void Pay(Action<List<object>> send, Func<LoginRet, string, string, List<object>> describe)
    {
        if (currentLoginRet is not { } ret)
        {
            SCDebug.Debug("currentLoginRet is null");
            return;
        }
        LoginCtrl.SetSessionIDAndType(ret, out var sessionId, out var sessionType);
        send([ClientConfiguration.PaymentOfferId, ret.open_id, GetOpenKey(), .. describe(ret, sessionId, sessionType)]);
    }
}
