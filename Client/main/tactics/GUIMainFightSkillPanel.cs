/*
 * Shows and edits the boost plans kept as JSON in ClientContext.PlanData. Clicks and drags first
 * change only the slots on screen; Save then copies the old plans, applies the change, sends
 * everything and redraws through OnActive. The change is thus visible before the server has
 * answered, and a refusal brings the copy back. In the Normal state a drop is saved at once, while
 * in Modify changes wait for OnSure or are thrown away by OnCancel. Two indices carry the
 * selection between clicks: select_index for the list of all boosts, click_use_index for the
 * slots.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui.forFight;

public enum SkillPanelState { Normal, Modify }

/// <summary>The boosts that the current plan takes into battle, all there are, and the one that is chosen.</summary>
public partial class GUIMainFightSkillPanel
{
    public const int Plans = 2;

    /// <summary>
    /// Means "nothing" in three places: no card chosen, no slot chosen, and an empty slot in the
    /// plan data. It equals what FindIndex returns on a miss, so results can be used directly.
    /// </summary>
    private const int None = -1;
    private const int SureText = 100041, RestoreText = 30020;
    /// <summary>
    /// Command is both sent and compared in OnRefused; the two must stay the same for a refusal to
    /// be recognised.
    /// </summary>
    private const string Command = "SET_BOOST_PLAN", OwnedText = "[7C8FA1]卡片数量:[-]";

    [FromTemplate] private UILabel m_current_plan_name = null!, m_skill_name = null!, m_skill_desc = null!, m_skill_count = null!;
    [FromTemplate] private UISprite m_skill_picture = null!;
    [FromTemplate] private SceneObject m_modify_btn = null!, m_cancel_btn = null!, m_sure_btn = null!, m_skill_desc_relative_obj = null!, m_edit_hint = null!, m_card = null!;
    [FromTemplate] private GUIMainActionGoodBuy m_buy_skill_btn = null!, m_buy_skill_btn_10 = null!;
    [FromTemplate] private List<SkillUseItem> skill_use_items = null!;
    [FromTemplate] private GUIMainFightSkillLocalPanel m_skill_local_panel = null!;
    [FromTemplate] private GUISkillReadyPlanPanel m_skill_ready_panel = null!;

    private CellList<SkillSelectItem> skill_select_items = null!;
    /// <summary>
    /// Positions, not ids: select_index points into Cards, click_use_index into skill_use_items.
    /// </summary>
    private int select_index, click_use_index = None;
    /// <summary>
    /// Where the dragged item lay before its first move; null while nothing is dragged.
    /// </summary>
    private Vector3? m_home;

    /// <summary>The plans as they were before the last change, which the server may refuse.</summary>
    private JsonNode? m_before;

    private static JsonNode PlanData => ClientContext.PlanData!;

    /// <summary>
    /// Builds a new list on each read. Its order is that of the last ShowStock, by boost id, which
    /// is what select_index relies on.
    /// </summary>
    private List<SkillSelectItem> Cards => [.. skill_select_items.Shown];

    /// <summary>
    /// Setting the state also switches the buttons: either the one for modifying shows, or the pair
    /// for cancelling and confirming.
    /// </summary>
    private SkillPanelState cur_state
    {
        get;
        set
        {
            field = value;
            m_modify_btn.SetActive(value == SkillPanelState.Normal);
            m_cancel_btn.SetActive(value == SkillPanelState.Modify);
            m_sure_btn.SetActive(value == SkillPanelState.Modify);
        }
    }

    public static int CurrentPlan => PlanData.Number("current_plan");

    public static void Track(string parameter, object value) => MainTracking.Report("panel_ready_battle_event_id", parameter, value.ToString()!);

    public static BoostType? FindBoost(int id) => ClientContext.Boosts?.GetValueOrDefault(id);

    /// <summary>
    /// Looks only at the first item that the goods give, and is null if no goods start with this
    /// boost.
    /// </summary>
    public static Goods? GetGoodById(int boostId) =>
        ClientMainContext.Goods.GetValueOrDefault(Goods.TYPE_BOOSTS)?.Find(goods => goods.GiveItems.FirstOrDefault() is BoostType boost && boost.Id == boostId);

    /// <summary>The boosts of a plan by slot; -1 for an empty one.</summary>
    public static int[] ReadPlan(int number) =>
        [.. CommonAnswer.ids.Select((_, slot) => FindBoost(FindPlan(number).Number("skill" + (slot + 1)))?.Id ?? None)];

    /// <summary>The first names stand in the code; a player's own are shown as he wrote them.</summary>
    public static string NameOf(int number) => TextMarkup.Escape(FixedTexts.Get(FindPlan(number).Text("plan_name")));

    /// <summary>After a cut nobody knows whether the last change has arrived.</summary>
    public static void SendPlans()
    {
        // Hands over a copy, so later edits of the live plans don't reach what is being sent.
        if (ClientContext.PlanData != null)
            Module.Send(Command, ("boostPlan", PlanData.DeepClone()));
    }

    /// <summary>
    /// Back to the starting state: drags undone, side panels closed, first card chosen, Normal.
    /// UpdateUI rereads the saved plan, so slot changes that weren't saved are lost; OnCancel
    /// depends on that.
    /// </summary>
    public void OnActive()
    {
        SceneObject.SetActive(true);
        // PutBack stands before the test of m_home so that it is called for every item, even when
        // there is no position to restore.
        foreach (var item in GetComponentsInChildren<TacticsDrag>(true).Where(item => item.PutBack() && m_home != null))
            item.Transform.LocalPosition = m_home!.Value;
        m_home = null;
        m_skill_local_panel.SetActive(false);
        m_skill_ready_panel.SetActive(false);
        (select_index, click_use_index, cur_state) = (0, None, SkillPanelState.Normal);
        UpdateUI();
    }

    /// <summary>Saves these boosts as the plan, which becomes the current one.</summary>
    public void UseCurrentPlanWithIds(int[] boosts, int number) => Save(() =>
    {
        PlanData["current_plan"] = number;
        // Slots count from 0 here and from 1 in the JSON: boosts[0] is stored as "skill1". The
        // plan itself must already exist.
        foreach (var (slot, id) in boosts.Index())
            FindPlan(number)!["skill" + (slot + 1)] = id;
    });

    /// <summary>Saves what lies in the slots as the plan, which becomes the current one.</summary>
    public void UseCurrenOrSavetPlan(int number) => UseCurrentPlanWithIds([.. skill_use_items.Select(slot => slot.Boost?.Id ?? None)], number);

    /// <summary>The boosts in the slots, as analytics know a plan.</summary>
    public string GetCurrentPlanStr() => string.Join(',', skill_use_items.Select(slot => slot.Boost?.Id ?? None));

    /// <summary>
    /// Unlike saving boosts, renaming leaves current_plan as it is.
    /// </summary>
    public void UseCurrentPlanWithName(string name, int number) => Save(() => FindPlan(number)!["plan_name"] = name);

    /// <summary>An item that is being dragged.</summary>
    public void Move(SceneObject item, Vector3 way)
    {
        // Only the first step of a drag records the position; later steps must not, or the item
        // would return to the middle of its way.
        m_home ??= item.Transform.LocalPosition;
        item.Transform.LocalPosition += way;
    }

    /// <summary>A carried boost has been let go of: it changes places with the one below it, or leaves the plan.</summary>
    public void DropCarried(SceneObject item)
    {
        // The slot itself goes back home first. Only boosts change places, never the scene
        // objects, so the slot is also no longer under the pointer through its own dragging.
        item.Transform.LocalPosition = m_home ?? item.Transform.LocalPosition;
        m_home = null;
        var from = skill_use_items.FindIndex(slot => slot.SceneObject == item);
        Drop(skill_use_items[from].Boost, from);
    }

    /// <summary>A boost of the list has been let go of.</summary>
    public void DropCard(SceneObject item)
    {
        m_home = null;
        // Read before ShowStock, which fills the cards again.
        var boost = Cards.Find(card => card.SceneObject == item)!.Boost;
        // It returns to its place in the list.
        ShowStock();
        // Off the slots nothing happens. If a slot already holds the boost, that slot is the
        // origin and the two swap; otherwise the origin is None and the boost simply replaces what
        // lies there.
        if (FindSlotBelowPointer() != None)
            Drop(boost, skill_use_items.FindIndex(slot => slot.Boost == boost));
    }

    protected override void OnCreated()
    {
        skill_select_items = new(m_card);
        m_card.SetActive(false);
        // Each pass has its own index, so every handler keeps the number of its slot.
        foreach (var (index, slot) in skill_use_items.Index())
            PointerListener.Of(slot.SceneObject).Click += _ => OnSlot(index);
        // The card is looked up at the click, so the report names the boost chosen then, not the
        // one chosen now.
        PointerListener.Of(m_buy_skill_btn.SceneObject).Click += _ => Track("panel_add_slill_card_1", Cards[select_index].Boost!.Id);
        PointerListener.Of(m_buy_skill_btn_10.SceneObject).Click += _ => Track("panel_add_slill_card_10", Cards[select_index].Boost!.Id);
        // The event belongs to the type, not to an instance, and would hold on to this panel after
        // its end; OnDestroyed has to remove the handler.
        CommonAnswer.Refused += OnRefused;
    }

    protected override void OnDestroyed() => CommonAnswer.Refused -= OnRefused;

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            MainUI.Screen.Store.Changed += ShowStock;
    }

    protected override void OnDisabled()
    {
        // The screen may already be gone when the panel is disabled. Removing a handler that
        // OnEnabled didn't add does no harm.
        if (ClientMainContext.Screen != null)
            ClientMainContext.Screen.Store.Changed -= ShowStock;
    }

    private static JsonNode? FindPlan(int number) => ClientContext.PlanData?["plan" + number];

    private static void Swap(SkillUseItem one, SkillUseItem other)
    {
        var boost = one.Boost;
        one.Initialize(other.Boost);
        other.Initialize(boost);
    }

    private void Save(Action change)
    {
        // Must be copied before the change, or there would be nothing to go back to. One copy is
        // kept, so a further save replaces it.
        m_before = PlanData.DeepClone();
        change();
        SendPlans();
        OnActive();
    }

    private void OnRefused(string command)
    {
        // Refusals of other commands don't concern the plans. After a restore m_before is null, so
        // a second refusal changes nothing.
        if (command != Command || m_before == null)
            return;
        ClientContext.PlanData = m_before;
        m_before = null;
        UpdateUI();
    }

    /// <summary>
    /// Puts a boost into the slot below the pointer and gives that slot's old boost to the origin.
    /// With A, B, C in the slots, dropping the first on the third gives C, B, A; dropping it
    /// outside leaves the first empty. The origin must be filled first, while the target still
    /// holds its old boost.
    /// </summary>
    private void Drop(BoostType? boost, int from)
    {
        var to = FindSlotBelowPointer();
        if (from != None)
            skill_use_items[from].Initialize(to == None ? null : skill_use_items[to].Boost);
        if (to != None)
            skill_use_items[to].Initialize(boost);
        // While modifying, the result stays on screen only, until OnSure saves it.
        if (cur_state == SkillPanelState.Normal)
            UseCurrenOrSavetPlan(CurrentPlan);
    }

    private int FindSlotBelowPointer() => skill_use_items.FindIndex(slot => slot.IsBelowPointer);

    private void UpdateUI()
    {
        m_current_plan_name.Text = NameOf(CurrentPlan);
        // Pairs slots with ids in order and stops at the shorter of the two. An id without a known
        // boost empties its slot.
        foreach (var (slot, id) in skill_use_items.Zip(ReadPlan(CurrentPlan)))
        {
            slot.Initialize(FindBoost(id));
            slot.ShowAction(cur_state == SkillPanelState.Modify);
        }
        ShowStock();
    }

    private void ShowStock()
    {
        // The index given to each card is its place in the order by id, the same that Cards has.
        skill_select_items.Fill(ClientContext.Boosts!.Values.OrderBy(boost => boost.Id).Index(), (card, entry) =>
        {
            card.Initialize(entry.Item);
            card.SceneObject.Name = "card_" + entry.Item.Id;
            // Assigned rather than added: this runs again after each change of the store, and
            // added handlers would pile up.
            PointerListener.Of(card.SceneObject).Click = _ => OnCard(entry.Index);
        });
        // Marks and details are set again, because the cards have just been refilled and the owned
        // number may have changed.
        ChangeSelected(select_index);
    }

    /// <summary>
    /// Redraws both selections and the details of the chosen boost. It reads click_use_index
    /// without setting it, so callers must set that first.
    /// </summary>
    private void ChangeSelected(int index)
    {
        select_index = index;
        foreach (var (place, card) in Cards.Index())
            card.ShowSelected(place == index);
        foreach (var (place, slot) in skill_use_items.Index())
            slot.ShowSelected(place == click_use_index);
        // Any index outside the list, None included, means no boost: the details give way to the
        // hint.
        var boost = index >= 0 && index < Cards.Count ? Cards[index].Boost : null;
        m_skill_desc_relative_obj.SetActive(boost != null);
        m_edit_hint.SetActive(boost == null);
        if (boost == null)
            return;
        (m_skill_name.Text, m_skill_desc.Text, m_skill_picture.SpriteName) = (Texts.Expand(boost.Name), Texts.Expand(boost.Description), boost.Icon);
        m_skill_count.Text = FixedTexts.Get(OwnedText) + ClientContext.ActiveProfile!.Boosts.GetValueOrDefault(boost);
        var goods = GetGoodById(boost.Id);
        // Without goods for this boost there is nothing to buy, so both buttons disappear and are
        // not set up.
        m_buy_skill_btn.SetActive(goods != null);
        m_buy_skill_btn_10.SetActive(goods != null);
        if (goods == null)
            return;
        m_buy_skill_btn.Initiate(goods, true);
        m_buy_skill_btn_10.Initiate(goods, true);
    }

    /// <summary>
    /// In Normal a click shows the slot's boost in the list. In Modify it completes a pair: a card
    /// chosen before is put here, a slot chosen before swaps with this one, and with neither chosen
    /// this slot waits for the next click.
    /// </summary>
    private void OnSlot(int index)
    {
        Track("panel_selected_plan_gird_click", skill_use_items[index].Boost?.Id ?? None);
        if (cur_state == SkillPanelState.Normal)
        {
            click_use_index = index;
            // For an empty slot no card matches; FindIndex gives -1 and the hint appears.
            ChangeSelected(Cards.FindIndex(card => card.Boost == skill_use_items[index].Boost));
        }
        else if (select_index != None)
            Put(Cards[select_index].Boost!, index);
        else if (click_use_index is None)
            Choose(index);
        else
        {
            // Clicking the same slot twice swaps it with itself, which changes nothing and merely
            // ends the choice.
            Swap(skill_use_items[index], skill_use_items[click_use_index]);
            Choose(None);
        }
    }

    private void OnCard(int index)
    {
        var boost = Cards[index].Boost!;
        Track("panel_click_skill_card_icon", boost.Id);
        // The mirror of OnSlot: slot first, then card, has the same effect as card first, then
        // slot. Otherwise the card becomes the choice and any slot chosen earlier is let go.
        if (cur_state == SkillPanelState.Modify && click_use_index != None)
            Put(boost, click_use_index);
        else
        {
            click_use_index = None;
            ChangeSelected(index);
        }
    }

    private void Choose(int slot)
    {
        click_use_index = slot;
        ChangeSelected(select_index);
    }

    /// <summary>A boost that another slot holds changes places with this one's.</summary>
    private void Put(BoostType boost, int index)
    {
        // Keeps a boost from standing in two slots. With A, B, C, putting C into the first slot
        // gives C, B, A, while a boost that no slot holds just replaces A.
        var holder = skill_use_items.Find(slot => slot.Boost == boost);
        if (holder == null)
            skill_use_items[index].Initialize(boost);
        else if (holder != skill_use_items[index])
            Swap(holder, skill_use_items[index]);
        // Both choices are cleared, so that the next click begins a new pair.
        click_use_index = None;
        ChangeSelected(None);
    }

    private void OnModify()
    {
        (cur_state, select_index, click_use_index) = (SkillPanelState.Modify, None, None);
        // Runs after both choices are cleared and before the report, which therefore names the
        // saved plan as editing begins.
        UpdateUI();
        Track("panel_modify_plan_click", GetCurrentPlanStr());
    }

    private void OnCancel()
    {
        // Resets first, so the report holds the saved plan and not the discarded changes.
        OnActive();
        Track("panel_cancel_modify_plan_click", GetCurrentPlanStr());
    }

    private void OnSure()
    {
        UseCurrenOrSavetPlan(CurrentPlan);
        Track("panel_sure_modify_plan_click", GetCurrentPlanStr());
    }

    private void OnAdvice()
    {
        Track("panel_recommend_plan_click", GetCurrentPlanStr());
        // The two side panels exclude each other: each handler closes the other one before it
        // opens its own.
        m_skill_ready_panel.SetActive(false);
        m_skill_local_panel.Show();
    }

    private void OnReadyPlans()
    {
        // Reports the first boost of the list, so the list must not be empty here.
        Track("panel_custom_plan_btn_click", Cards[0].Boost!.Id);
        m_skill_local_panel.SetActive(false);
        m_skill_ready_panel.Show();
    }

    private void OnRestore()
    {
        Track("panel_recory_plan_click", GetCurrentPlanStr());
        // The plan number is read when the player confirms, not when the dialog opens. Until then
        // nothing is changed or saved.
        MainUI.Screen.GUICommonDialog.Show(
            Texts.Get(SureText), Texts.Get(RestoreText), () => UseCurrentPlanWithIds(CommonAnswer.ids, CurrentPlan));
    }
}

/// <summary>A boost as a picture.</summary>
public abstract class SkillItem : SceneComponent
{
    [FromTemplate] private UISprite m_sprite = null!, m_selected_sprite = null!;

    public BoostType? Boost { get; private set; }

    public virtual void Initialize(BoostType? boost)
    {
        Boost = boost;
        m_sprite.SetActive(boost != null);
        // For an empty item the picture is only hidden; its old sprite name stays until the next
        // boost.
        if (boost != null)
            m_sprite.SpriteName = boost.Icon;
    }

    public void ShowSelected(bool isSelected) => m_selected_sprite.SetActive(isSelected);
}

/// <summary>A slot of the plan.</summary>
public sealed class SkillUseItem : SkillItem
{
    [FromTemplate] private UISprite m_switch_Action = null!;

    public bool IsBelowPointer
    {
        get
        {
            // The corners are brought into screen coordinates, where the pointer is measured.
            // Taking the least and greatest values makes their order irrelevant. The borders count
            // as outside: with corners from 100 to 180, a pointer at 100 misses.
            var corners = Array.ConvertAll(GetComponent<UIWidget>()!.WorldCorners, corner => MainUI.Screen.GUI2DCamera.WorldToScreen(corner));
            var pointer = Pointer.Position;
            return pointer.X > corners.Min(corner => corner.X) && pointer.X < corners.Max(corner => corner.X)
                && pointer.Y > corners.Min(corner => corner.Y) && pointer.Y < corners.Max(corner => corner.Y);
        }
    }

    /// <summary>The mark of a slot that can be changed now.</summary>
    public void ShowAction(bool canChange) => m_switch_Action.SetActive(canChange);
}

/// <summary>One of all boosts, by its name and with the number that the player has bought.</summary>
public sealed class SkillSelectItem : SkillItem
{
    [FromTemplate] private UILabel label_count = null!, m_nick_name = null!;

    public override void Initialize(BoostType? boost)
    {
        base.Initialize(boost);
        // An empty card must clear its texts itself, since the base hides only the picture.
        label_count.Text = boost == null ? "" : ClientContext.ActiveProfile!.Boosts.GetValueOrDefault(boost).ToString();
        m_nick_name.Text = boost == null ? "" : Texts.Expand(boost.Name);
    }
}
