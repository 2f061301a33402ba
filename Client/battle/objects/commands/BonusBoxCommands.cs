/*
 * Carries what happens to bonus boxes in the battle logic over to the screen. Initiate copies ids
 * and plain values out of the BonusChest, and Apply works from those copies, so later changes to
 * the chest do not alter what is shown. Apart from creation and the notice, the commands find
 * their box by id in BonusBoxes, so it has to be there when they run. Take and remove both end a
 * box: the first rewards the player's side, the second just destroys the model.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public sealed class LCBonusBoxCreate : EventObjectCreateCommand, IInitiate<BonusChest>
{
    private ClientEventObjectType m_type;

    public void Initiate(BonusChest box)
    {
        Initiate(box.Id, box.X, box.Y, box.Model);
        m_type = (ClientEventObjectType)box.Type;
    }

    protected override void Apply()
    {
        var box = Adopt<ClientBonusBox>(BattlePrefabHelper.CreateBonusBox(Screen.OthersNode, Cell, Model, IsWater));
        box.Initiate(Id, m_type, Model, IsWater);
        // Raised after Initiate, so that listeners get a box that is already set up.
        if (m_type == ClientEventObjectType.Default)
            BattleUIEventHelper.ResourceContainerIsDetected(box);
    }
}

public sealed class LCBonusBoxCaptureAreaVisibleChanged : CaptureAreaVisibleCommand, IInitiate<BonusChest, bool>
{
    /// <summary>
    /// The capture time belongs to the capturing side, not to the box. With no side it is 0, and
    /// the base then uses a progress of 0 and does not divide.
    /// </summary>
    public void Initiate(BonusChest box, bool visible) =>
        Initiate(box.Id, visible, box.CaptureSide, box.CaptureProgress, box.CaptureSide?.ContainerCaptureTime ?? 0);

    protected override ClientEventObject Find(int id) => ClientBattleContext.BonusBoxes.GetValue(id);
}

public sealed class LCBonusBoxCaptureProgress : CaptureProgressCommand
{
    protected override ClientEventObject Find(int id) => ClientBattleContext.BonusBoxes.GetValue(id);
}

public sealed class LCBonusBoxTakeable : InstantCommand, IInitiate<BonusChest, bool>
{
    private int m_boxId;
    private bool m_takeable;

    public void Initiate(BonusChest box, bool takeable) => (m_boxId, m_takeable) = (box.Id, takeable);

    protected override void Apply() => ClientBattleContext.BonusBoxes.GetValue(m_boxId).SetTakeable(m_takeable);
}

/// <summary>The player's side has taken a box; after his own tap its animation has begun already.</summary>
public sealed class LCBonusBoxTake : InstantCommand, IInitiate<BonusChest, bool>
{
    private int m_boxId, m_amount;
    private bool m_isAuto;

    public void Initiate(BonusChest box, bool isAuto) => (m_boxId, m_amount, m_isAuto) = (box.Id, box.Amount, isAuto);

    protected override void Apply()
    {
        var box = ClientBattleContext.BonusBoxes.GetValue(m_boxId);
        // In these cases no tap has started the take animation, so it starts here; without the
        // test it would play twice after a tap.
        if (m_isAuto || BattleStartModeHelper.IsOB || ClientBattleContext.IsBattleReproduction)
            AICommandVisualizerHelper.PlayEventObjectTakeAnimation(box, box.Model, true);
        box.Capture(true);
        box.FreeAndWaitCapture();
        // Only a resource container reports an amount received, and that amount must be above 0.
        if (box.Type != ClientEventObjectType.Default)
            return;
        SCDebug.Assert(m_amount > 0);
        BattleUIEventHelper.ResourceReceived(m_amount);
    }
}

public sealed class LCBonusBoxRemove : InstantCommand, IInitiate<BonusChest>
{
    private int m_boxId;

    public void Initiate(BonusChest box) => m_boxId = box.Id;

    protected override void Apply()
    {
        var box = ClientBattleContext.BonusBoxes.GetValue(m_boxId);
        box.Free();
        BattlePrefabHelper.DestroyBonusBox(box);
    }
}

/// <summary>Tells everybody else who has taken a box.</summary>
public sealed class LCBonusBoxNotice : InstantCommand, IInitiate<BonusChest, int>
{
    private const int BoxTakenText = 300003, ContestBoxTakenText = 300012;

    private int m_amount, m_sideId;
    private bool m_holdsResources;

    public void Initiate(BonusChest box, int sideId) =>
        (m_amount, m_sideId, m_holdsResources) = (box.Amount, sideId, box.Type == (int)ClientEventObjectType.Default);

    protected override void Apply()
    {
        // Skips just the own side's resource container. A box of another type is announced to the
        // side that took it as well.
        if (m_holdsResources && !BattleStartModeHelper.IsOB && m_sideId == ClientBattleContext.OwnSide.Id)
            return; // He has read already what he received.
        var side = GetSide(m_sideId);
        // The colour tag takes six hex digits, so a text such as 69F85EFF is cut to [69F85E]; [-]
        // ends the colour after the name.
        var name = $"[{side.Appearance.OtherColor.ToHex()[..6]}]{BattleNews.NameOf(side)}[-]";
        // With IsOB the tag stays empty; otherwise it marks the taker as friend or enemy in a
        // fixed colour.
        var tag = BattleStartModeHelper.IsOB ? "" : FixedTexts.Get(BattleEntityUtils.IsAllySide(side) ? "[69f85e]【友】[-]" : "[ff3a1a]【敌】[-]");
        BattleUIEventHelper.BonusChestTaked(name, m_amount);
        BattleNews.Post(side, ClientBattleContext.Battle.BattleType == BattleTypes.MATCHING_BRASK ? ContestBoxTakenText : BoxTakenText, tag + name, m_amount);
    }
}
