/*
 * Exchanges backpack messages with the server. The Send methods only post a request and return;
 * the outcome arrives later at a handler that RegisterCommand has tied to a command, so
 * RegisterCommand has to run before answers can be dealt with. The handlers read the loosely typed
 * answer, change shared state, mostly in BackpackUtil, and then raise events or tell Lua so that
 * the screens follow. Register stands between the two, so that a malformed answer is logged
 * instead of breaking the caller.
 */
using System.Text.Json;

namespace com.stonecrow.vyr.scenes.main;

/// <summary>Asks the server to use, sell and wear what lies in the backpack, and keeps <see cref="BackpackUtil"/> as the answers say.</summary>
public static class BackpackProxy
{
    private const string ProductsChanged = "TAC_PRODUCT_ITEM_UPDATE";
    private const string CannotUseText = "使用失败", UsedText = "使用成功", CannotSellText = "出售失败", WornText = "装备{0}成功", TakenOffText = "卸下{0}成功";

    /// <summary>
    /// The ids travel as JSON text: a call with 7 alone sends [7].
    /// </summary>
    public static void SendGetFacadeItem(params List<int> profiles) => Module.Send("GET_FACADE_ITEM", ("id", JsonSerializer.Serialize(profiles)));

    public static void SendGetBattleProfileFacadeList(List<int> profiles) =>
        Module.Send("GET_BATTLE_PROFILE_FACADE_LIST", ("ids", JsonSerializer.Serialize(profiles)));

    public static void SendGetItemCooldown() => Module.Send("GET_ITEM_COOL_DOWN");

    /// <summary>
    /// Takes the id of a facade, not of the product that stands for it; isEquip false takes the
    /// facade off.
    /// </summary>
    public static void SendEquipItem(int id, bool isEquip) => Module.Send("EQUIP_ITEM", ("id", id), ("isEquip", isEquip));

    public static void SendSellItem(string id, int num) => Module.Send("SELL_ITEM", ("id", id), ("num", num));

    /// <summary>
    /// Takes the id of the stack, ProductInfo.id, and not the product's itemId.
    /// </summary>
    public static void SendUseItem(string id, int num) => Module.Send("USE_ITEM", ("id", id), ("num", num));

    public static void RegisterCommand()
    {
        Register("USE_ITEM_RESPONSE", "OnUseItemResponse error2:", OnUseItemResponse);
        Register("UPDATE_ITEM_EVENT", "OnUpdateItemEvent error2:", OnUpdateItemEvent);
        Register("DROP_ITEM", "OnDropItem error2:", answer =>
        {
            BackpackUtil.DropItem(Text(answer, "id"));
            LuaManager.Instance.SendMsgToLua(ProductsChanged, "");
        });
        Register("SELL_ITEM", "OnSellItemRecive error2:", OnSellItemRecive);
        Register("USE_ITEM", "OnUseItemRecive error2:", OnUseItemRecive);
        Register("EQUIP_ITEM", "OnEquipItem error2:", OnEquipItem);
        Register("GET_FACADE_ITEM", "OnGetFacadeItem error2:", OnGetFacadeItem);
        Register("GET_BATTLE_PROFILE_FACADE_LIST", "OnGetBattleProfileFacadeList error2:", OnGetBattleProfileFacadeList);
        Register("GET_ITEM_COOL_DOWN", "OnItemCooldownList error2:", OnItemCooldownList);
        // The payload here is a bare int, which the cast to a dictionary in Register would reject.
        CommonAnswer.RegisterCommand("ON_FRAME_UNLOCK", frame => HeadProxy.AddRedDot((int)frame));
    }

    /// <summary>
    /// Catches what lookups, casts and JSON parsing in the handlers throw: a missing key, a wrong
    /// type, a null, bad JSON. Other exceptions pass through, and a handler that fails halfway
    /// keeps the changes it has made so far.
    /// </summary>
    private static void Register(string command, string failure, Action<Dictionary<string, object?>> handler) =>
        CommonAnswer.RegisterCommand(command, answer =>
        {
            try
            {
                handler((Dictionary<string, object?>)answer);
            }
            catch (Exception error) when (error is KeyNotFoundException or InvalidCastException or NullReferenceException or JsonException)
            {
                SCDebug.Exception(failure, error);
            }
        });

    private static string Text(Dictionary<string, object?> answer, string name) => (string)answer[name]!;

    /// <summary>
    /// Unboxing needs exactly an int: a boxed long throws InvalidCastException and a null
    /// NullReferenceException, and Register logs both.
    /// </summary>
    private static int Number(Dictionary<string, object?> answer, string name) => (int)answer[name]!;

    private static void Say(string text, params object[] args) => MainUI.Say(FixedTexts.Format(text, args));

    private static void OnUseItemResponse(Dictionary<string, object?> answer)
    {
        if (answer["result"] is true)
            BackpackUtil.UseProduct(Text(answer, "id"), Number(answer, "count"), Number(answer, "itemId"));
        else
            SCDebug.Info(CannotUseText);
    }

    private static void OnUpdateItemEvent(Dictionary<string, object?> answer)
    {
        var changed = JsonMapper.ToObject<List<ProductInfo>>(Text(answer, "result"));
        BackpackUtil.UpdateProduct(changed);
        LuaManager.Instance.SendMsgToLua(ProductsChanged, string.Join(',', changed.Select(stack => stack.itemId)));
    }

    /// <summary>
    /// Only tells the player and shows the awards; the used pieces leave their stack in
    /// OnUseItemResponse.
    /// </summary>
    private static void OnUseItemRecive(Dictionary<string, object?> answer)
    {
        if (answer["useResult"] is not true)
        {
            Say(CannotUseText);
            return;
        }
        Say(UsedText);
        var awards = JsonMapper.ToObject<List<RewardMeta>>(Text(answer, "awards"));
        var product = BackpackUtil.GetProductMetaById(Number(answer, "itemId"))!;
        if (product.type == (int)BackpackType.FrameUnlock)
            HeadProxy.AddRedDot(int.Parse(product.moreParams));
        if (awards.Count == 0)
            return;
        // A trial card shows its awards with the total time: 3 cards of 3600 seconds each give
        // 10800.
        if (product.tabType == (int)BackPackTabType.ExpCard)
            MainUI.Screen.ReceiveFacadePanel.ShowProduct(awards, Number(answer, "num") * product.usedValidTime);
        else
            MainUI.Screen.CommonReward.Show([.. awards.Select(award => new Dictionary<string, int> { ["goodsId"] = award.id, ["count"] = award.count })], null);
    }

    private static void OnSellItemRecive(Dictionary<string, object?> answer)
    {
        if (answer["sellResult"] is not true)
        {
            Say(CannotSellText);
            return;
        }
        var (id, count) = (Text(answer, "id"), Number(answer, "num"));
        // Must come before RemoveItem: selling the last pieces takes the stack out of
        // ProductInfos, and its price could no longer be found. 3 pieces at a price of 20 show 60.
        if (BackpackUtil.GetProductInfoById(id)?.ProductMeta is { } product)
            MainUI.Screen.CommonReward.Show((int)product.SellId, count * product.SellPrice, null);
        BackpackUtil.RemoveItem(id, count);
    }

    private static void OnEquipItem(Dictionary<string, object?> answer)
    {
        var (worn, takenOff) = (Number(answer, "id"), Number(answer, "unloadId"));
        if (worn > 0)
            Say(WornText, NameOf(worn));
        else
            Say(TakenOffText, NameOf(takenOff));
        // Adding and removing the same id would cancel out, so neither the list nor the window is
        // touched.
        if (worn == takenOff)
            return;
        if (worn > 0)
            BackpackUtil.EquipFacadeById(worn);
        BackpackUtil.UnloadFacadeById(takenOff);
        // Raised by hand because EquipFacadeById and UnloadFacadeById only change the list, unlike
        // the calls that change stacks.
        EventManager.Dispath(EventID.BackpackWindowRefashData);
    }

    private static string NameOf(int facade) => Texts.Expand(BackpackUtil.GetFacadeMetaById(facade)!.fname);

    private static void OnGetFacadeItem(Dictionary<string, object?> answer)
    {
        var items = (Dictionary<string, object?>)answer["items"]!;
        // The answer is keyed by player id as text, and only this player's entry is taken. It
        // replaces the whole list.
        BackpackUtil.SetEquipedFacades([.. ((object[])items[$"{MainUI.Player.Id}"]!).Cast<int>()]);
        EventManager.Dispath(EventID.BackpackWindowRefreshPanel);
    }

    private static void OnGetBattleProfileFacadeList(Dictionary<string, object?> answer)
    {
        // OfType drops the nulls that GetFacadeMetaById gives for unknown ids, so a list can be
        // shorter than the one received. It is stored before the event, whose listeners may then
        // read it.
        ClientBattleContext.DicFacadeMetas = ((Dictionary<string, object?>)answer["items"]!).ToDictionary(
            entry => entry.Key, entry => ((object[])entry.Value!).Cast<int>().Select(BackpackUtil.GetFacadeMetaById).OfType<FacadeMeta>().ToList());
        EventManager.Dispath(EventID.StartGoToBattle);
    }

    private static void OnItemCooldownList(Dictionary<string, object?> answer)
    {
        // Emptied first, so that a product missing from the answer has no cooldown left over.
        BackpackUtil.ProductCD.Clear();
        foreach (var (product, start) in (Dictionary<string, object?>)answer["cdMap"]!)
            BackpackUtil.ProductCD[product] = (int)start!;
        EventManager.Dispath(EventID.BackpackCDRefresh);
    }
}
