/*
 * Carries changes in a side's boosts from the battle's logic to the view. Each Initiate copies its
 * data on the logic thread, and Apply later updates the player's stock, balance and panels on the
 * main thread. The model and the view keep separate stocks, so LCSideBoostApply may take from one
 * in Initiate and from the other in Apply, and what it changes in the model from Apply is posted
 * back to the logic thread.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public abstract class BoostCountCommand : OwnSideCommand, IInitiate<BattleSide, BoostType, int>
{
    protected BoostType m_boostType = null!;
    protected int m_count;

    public void Initiate(BattleSide side, BoostType boostType, int count) => (m_sideId, m_boostType, m_count) = (side.Id, boostType, count);
}

public sealed class LCSideBoostActivation : BoostCountCommand
{
    protected override void Apply(ClientBattleSideOwn own) => own.SetBoostActivationAmount(m_boostType, m_count);
}

public sealed class LCSideBoostAdd : BoostCountCommand
{
    protected override void Apply(ClientBattleSideOwn own)
    {
        SCDebug.Assert(m_count > 0);
        BattleUIEventHelper.BoostAdded();
        var id = m_boostType.Id;
        // The stock has no entry for a boost that is used up, so the object comes from AllBoosts,
        // whose keys lack the range's multiple: an id of 2 * TYPE_ID_DIAP + 7 is found under 7.
        if (!own.Boosts.TryGetValue(id, out var boost))
            boost = own.Boosts[id] = own.AllBoosts.GetValueEx(id % Battle.TYPE_ID_DIAP);
        boost.Count += m_count;
        own.GivenLogicBoosts[id] = own.GivenLogicBoosts.GetValueOrDefault(id) + m_count;
    }
}

public sealed class LCSideBoostApply : OwnSideCommand, IInitiate<BattleSide, BoostType, int, int, bool>
{
    private const int FreeTacticsPower = 101301;

    private BoostType m_boostType = null!;
    /// <summary>
    /// Set by Initiate when the own side uses a tactics power that isn't in stock and has goods in
    /// the shop; Apply then charges for it.
    /// </summary>
    private GoodsBattleBoost? m_unpaid;
    private int m_startTick, m_finishTick;
    private bool m_counted;

    private bool IsTacticsPower => m_boostType.Type >= BoostType.TACTICS_POWER_1;

    public void Initiate(BattleSide side, BoostType boostType, int startTick, int finishTick, bool counted)
    {
        (m_sideId, m_boostType, m_startTick, m_finishTick, m_counted, m_unpaid) = (side.Id, boostType, startTick, finishTick, counted, null);
        if (!IsTacticsPower || !IsOwnSide(side.Id))
            return;
        // The model's stock belongs to this thread.
        var goods = ClientBattleContext.Battle.Shop?.GetValueOrDefault(boostType.Id);
        // The model's keys include the side. A power from the stock costs nothing now and is noted
        // as purchased right here; otherwise Pay notes it, once the balance has been charged.
        if (!UseUp(side.Boosts, side.Id * Battle.TYPE_ID_DIAP + boostType.Id))
            m_unpaid = boostType.Id == FreeTacticsPower ? null : goods;
        else if (goods != null)
            side.BoostsPurchased.Add(goods);
    }

    protected override void Apply(ClientBattleSideOwn own)
    {
        // Has to precede the return below, since only tactics powers are ever unpaid and they show
        // nothing further.
        if (m_unpaid != null)
            Pay(own, m_unpaid);
        if (IsTacticsPower)
            return;
        BattleUIEventHelper.BoostApply();
        Panels.BoostApplied.Show(m_boostType);
        if (BattleStartModeHelper.IsOB)
            Panels.ObControler.RefreshBoosts(m_sideId);
        if (m_counted)
        {
            Screen.BoostAppearances.BoostApply(m_boostType);
            if (UseUp(own.Boosts, m_boostType.Id))
                own.CountUse(m_boostType);
            // Counts down the boosts given during the battle: 3 become 2, and the last one leaves
            // no entry.
            if (own.GivenLogicBoosts.Remove(m_boostType.Id, out var given) && given > 1)
                own.GivenLogicBoosts[m_boostType.Id] = given - 1;
        }
        Panels.ButtonCurrentBoost.Initiate(m_boostType, m_startTick, m_finishTick);
    }

    /// <summary>
    /// Takes one from the stock and tells whether there was one. A count of 2 becomes 1; a count of
    /// 1 removes the entry, so a missing key means none left.
    /// </summary>
    private static bool UseUp(IDictionary<int, Boost> stock, int key)
    {
        if (!stock.TryGetValue(key, out var boost))
            return false;
        boost.Count--;
        SCDebug.AssertFmt(boost.Count >= 0, "SideBoostApply::Invalid boost count (boost={0})", boost);
        if (boost.Count == 0)
            stock.Remove(key);
        return true;
    }

    private static void Pay(ClientBattleSideOwn own, GoodsBattleBoost goods)
    {
        // A currency is checked only if the goods cost some of it. If either falls short, neither
        // the balance nor the list of purchases changes.
        if ((goods.CostG > 0 && own.ProfileGold < goods.CostG) || (goods.CostC > 0 && own.ProfileCredits < goods.CostC))
            return;
        own.SetProfileBalance(own.ProfileGold - goods.CostG, own.ProfileCredits - goods.CostC);
        // The list belongs to the logic thread. The lambda holds the goods themselves and not
        // m_unpaid, which the next Initiate of this reused command overwrites.
        ClientBattleContext.LogicExecutor.Post(() => own.BattleSide.BoostsPurchased.Add(goods));
    }
}

public sealed class LCSideBoostReject : OwnSideCommand, IInitiate<BattleSide>
{
    public void Initiate(BattleSide side) => m_sideId = side.Id;

    protected override void Apply(ClientBattleSideOwn own) => BattleUIEventHelper.BoostReject();
}

public sealed class LCSideBoostBonus : SideNumberCommand
{
    protected override void Apply(ClientBattleSide side, int value) => ClientBattleContext.OwnSide.BoostBonus = value;
}

public sealed class LCSideBoostBlink : InstantCommand
{
    protected override void Apply()
    {
        if (!BattleStartModeHelper.IsReplay)
            Panels.ButtonCurrentBoost.Blink();
    }
}

public sealed class LCSendBoostStep : InstantCommand
{
    protected override void Apply()
    {
        LuaManager.Instance.SendMsgToLua("BATTLE_BOOST_STEP_CHANGE", "");
        EventManager.Dispath(EventID.UpdateBoostStep);
    }
}
