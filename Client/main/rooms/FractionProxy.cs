namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>
/// The faction for which the player fights in his room. It belongs to the seat: the room's record tells it, and neither his
/// profile nor what he owns changes.
/// </summary>
public static class FractionProxy
{
    private const int NoRoom = 0, RankingRoom = 1, CustomRoom = 2;

    private static int m_roomType, m_roomId;
    private static Action? m_changeFinishAciton;

    /// <summary>Those that can be chosen, by their numbers.</summary>
    public static Dictionary<int, string> NameFractions(bool withEvolvers)
    {
        Dictionary<int, string> names = new() { [Fraction.CONFEDERATION_ID] = FixedTexts.Get("联盟军"), [Fraction.RESISTANCE_ID] = FixedTexts.Get("反抗军") };
        if (withEvolvers)
            names[Fraction.EVOLVERS_ID] = FixedTexts.Get("晋升者");
        return names;
    }

    public static void EnterRankingRoom(int roomId) => (m_roomType, m_roomId) = (RankingRoom, roomId);

    public static void EnterCustomRoom(int roomId) => (m_roomType, m_roomId) = (CustomRoom, roomId);

    public static void ExitRoom() => (m_roomType, m_roomId) = (NoRoom, 0);

    public static void SwitchFraction(int fractionId, Action? changeFinishAction)
    {
        SCDebug.Debug($"FractionProxy : {m_roomType}, {m_roomId}");
        m_changeFinishAciton = changeFinishAction;
        var request = new SwitchFractionRequest { NewFractionId = fractionId, RoomType = m_roomType, RoomId = m_roomId };
        MainUI.Ask<SwitchFractionAnswer>(request, MainUI.OptionalWithRing, OnAnswer);
    }

    private static void OnAnswer(SwitchFractionAnswer answer)
    {
        if (!answer.Confirm || answer.Status != ConfirmationMessage.STATUS_CONFIRMED)
        {
            SCDebug.Error("Can't set new fraction. " + answer);
            return;
        }
        LuaEventMgr.Instance.CallFunc(LuaEventDefine.ON_FRACTION_UPDATE);
        var action = m_changeFinishAciton;
        m_changeFinishAciton = null;
        action?.Invoke();
    }
}

/// <summary>An entry that shows its faction's sign.</summary>
public class FractionDropdownItem : UIDropdownItem
{
    [FromTemplate] private UISprite mIcon = null!;

    public override void OnChange(int index)
    {
        mIcon.SpriteName = FractionUtils.GetFractionIcon(index) ?? "";
        GUIUtils.ResizeSprite(mIcon, 1);
    }
}

/// <summary>An entry that may bear a red point.</summary>
public sealed class RemodelDropdownItem : FractionDropdownItem
{
    [FromTemplate] private SceneObject mRedPoint = null!;

    public override void RefreshRedPointState(bool isShow) => mRedPoint.SetActive(isShow);
}

/// <summary>The scripts say which factions have something new.</summary>
public sealed class RemodelDropdownScrollList : UIDropdownScrollList
{
    public override void ShowList()
    {
        base.ShowList();
        foreach (var (fraction, item) in mDropDownItems)
            item.RefreshRedPointState(LuaManager.Instance.CheckIsRemodelShowRedPoint(fraction));
    }
}

/// <summary>A choice of the player's faction, or of any for whoever asks by a callback.</summary>
public sealed class SwitchFraction : SceneComponent
{
    [FromTemplate(Optional = true)] private UIDropdownScrollList? m_drop;

    private Action<int>? m_onChange;

    public void SetCallBack(Action<int>? onChange) => m_onChange = onChange;

    protected override void OnCreated()
    {
        if (m_drop == null)
            m_drop = GetComponent<UIDropdownScrollList>();
        if (!m_drop.IsAlive(out var list))
            return;
        list.items = FractionProxy.NameFractions(true);
        list.InitList();
        list.SetCurIndex(ClientContext.ActiveProfile?.Fraction.Id ?? Fraction.CONFEDERATION_ID, false);
        list.onChange += () => OnChange(list.GetCurIndex());
    }

    protected override void OnDestroyed() => m_onChange = null;

    private void OnChange(int fraction)
    {
        if (m_onChange != null)
            m_onChange(fraction);
        else if (fraction != MainUI.Player.Fraction.Id)
            FractionProxy.SwitchFraction(fraction, null);
    }
}
