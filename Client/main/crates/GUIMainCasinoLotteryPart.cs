/*
 * Runs the crate wheel from the swinging speed bar to the prize, and draws the cells used here and
 * in the list of chances. Show with a crate number lays out the strip and swings the bar; the roll
 * button freezes the bar, sends the request and starts RollWheel, which turns at an even speed
 * while m_itemToStop is null. HandleCrateNotification sets that field, RollWheel then follows a
 * planned route to the cell, and FinalProcedure shows and confirms the prize. The skip button, and
 * Show with a notification, reach FinalProcedure without finishing a route.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>
/// The wheel. The player stops a swinging bar, which gives the speed; the wheel turns until the server has named the prize, and then
/// comes to rest on it.
/// </summary>
public sealed class GUIMainCasinoLotteryPart : CasinoPart
{
    private const int RollText = 1853, ReceiveText = 650, SkipText = 1868, FailedText = 1919;
    private const int NoAds = 3, MillisecondsOfStopSound = 8000;
    /// <summary>
    /// Narrows the random offset in MoveToCenter, so that the cell rests off centre but its middle
    /// part stays under the mark.
    /// </summary>
    private const float Dispersion = 0.75f;

    private static readonly RoutineWait rest = RoutineWait.Seconds(0.5f);

    [FromTemplate] private GUIMainCasinoVisualItemWin m_finalItem = null!;
    [FromTemplate] private SceneObject m_cell = null!, m_speed = null!;
    [FromTemplate] private UIProgressBar m_speedBar = null!;
    [FromTemplate] private GUIMainActionButton m_receiveButton = null!, m_skipRotation = null!;
    [FromTemplate] private UISprite m_spriteContainer = null!;

    private CellList<GUIMainCasinoVisualItem> m_visualItems = null!;
    private int m_type, m_price, m_lastPrize;
    /// <summary>
    /// m_width is the length of one full turn, m_speedOnBar runs from 0 to 1, and
    /// m_nextZeroPosition is the position the first cell must pass for the next tick.
    /// </summary>
    private float m_width, m_speedOnBar, m_nextZeroPosition;
    /// <summary>
    /// A null m_itemToStop means that no prize to stop at is known yet; RollWheel waits on it.
    /// </summary>
    private GUIMainCasinoVisualItem? m_itemToStart, m_itemToStop;

    private static int Delta => Lottery.CrateItemWidth;

    /// <summary>Ready to roll.</summary>
    public void Show(int crate, Goods? goods)
    {
        m_type = crate;
        // Without goods the price sent with the request is 0.
        m_price = goods == null ? 0 : int.Parse(StoreUtils.GetGoodsActualPrice(goods, 1).Value);
        BuildStrip(crate, goods);
        // The last prize may belong to another crate and be missing from this strip; then a small
        // prize is taken instead.
        m_itemToStart = m_visualItems.Shown.FirstOrDefault(cell => cell.Item.Id == m_lastPrize);
        if (m_itemToStart == null)
            m_itemToStart = Get1Or2CategoryPrize();
        MoveToCenter(m_itemToStart);
        m_speed.SetActive(true);
        m_skipRotation.Hide();
        SetButton(RollText, OnButtonRollWheelClick);
        // Ends any earlier swing or roll, so that a single routine moves the bar and the wheel.
        StopAllRoutines();
        StartRoutine(WaitForStart());
    }

    /// <summary>The prize at once, without a roll.</summary>
    public void Show(CrateNotificationMessage crate)
    {
        if (Deny(crate))
            return;
        BuildStrip(crate.CrateType, crate.Goods);
        StopAllRoutines();
        FinalProcedure(crate.Item);
    }

    public void HandleCrateNotification(CrateNotificationMessage crate)
    {
        if (Deny(crate))
            return;
        // Kept by the page before the wheel stops, so that a player who leaves during the roll is
        // still told of the prize. FinalProcedure clears it.
        Page.SetData(crate);
        // If the prize stands on the wheel more than once, the last of its cells is used. Setting
        // the field is what ends the waiting loop in RollWheel.
        m_itemToStop = m_visualItems.Shown.LastOrDefault(cell => cell.Item.Id == crate.Item.Id);
        // A prize that isn't on the wheel has nowhere to rest.
        if (m_itemToStop == null)
            Show(crate);
        else
            m_skipRotation.Show(OnSkipRotationClick);
    }

    protected override void OnCreated()
    {
        m_visualItems = new(m_cell);
        m_skipRotation.SetText(0, Texts.Get(SkipText));
    }

    private void BuildStrip(int crate, Goods? goods)
    {
        m_finalItem.SetActive(false);
        m_itemToStop = null;
        m_spriteContainer.SpriteName = GetPicture(crate, goods);
        var items = GetLotteryItemsByType(crate);
        // With cells 200 wide and 5 items, one turn is 1000 and the cells start at 0, 200, 400,
        // 600 and 800.
        m_width = Delta * items.Count;
        m_visualItems.Fill(items.Index(), (cell, item) =>
        {
            // The width must be set before SetPosition, which divides by it.
            cell.Initiate(m_width);
            cell.SetItem(item.Item);
            cell.SetPosition(Delta * item.Index);
        });
    }

    /// <summary>The wheel begins at a small prize, or where it came to rest the last time.</summary>
    private GUIMainCasinoVisualItem Get1Or2CategoryPrize()
    {
        // Picks at random among the prizes of category 2 or lower; if there are none, the first
        // cell serves.
        var small = m_visualItems.Shown.Where(cell => cell.Item.Category <= 2).ToList();
        return small.Count > 0 ? small[Random.Shared.Next(small.Count)] : m_visualItems.Shown.First();
    }

    private void SetButton(int textId, Action action)
    {
        m_receiveButton.SetText(0, Texts.Get(textId));
        m_receiveButton.Show(action);
    }

    /// <summary>The bar swings up and down until the wheel is rolled.</summary>
    private IEnumerator WaitForStart()
    {
        m_speedOnBar = Random.Shared.NextSingle();
        var direction = 1;
        while (true)
        {
            m_speedOnBar = Math.Clamp(m_speedOnBar + direction * Clock.Delta * Lottery.CrateVelocityChange, 0, 1);
            // The clamp makes the bar land exactly on 0 or 1, and there the direction turns.
            // Between the ends it is kept.
            direction = m_speedOnBar >= 1 ? -1 : m_speedOnBar <= 0 ? 1 : direction;
            m_speedBar.Value = m_speedOnBar;
            yield return null;
        }
    }

    private void OnButtonRollWheelClick()
    {
        if (!GUIMainWindowTabBattle.CanSendMessages())
            return;
        // Stops the swing. m_speedOnBar keeps its value, and the request, the speed, the time and
        // the route all use it.
        StopAllRoutines();
        MainUI.Send(new CrateRequest
        {
            CrateType = m_type, ItemStart = m_itemToStart!.Item, Price = m_price, AdsShowResult = NoAds, RotateVelocity = m_speedOnBar,
        });
        // The button stays hidden until FinalProcedure turns it into the one that receives the
        // prize.
        m_receiveButton.ShowHidden();
        StartRoutine(RollWheel());
    }

    private IEnumerator RollWheel()
    {
        var speed = float.Lerp(Lottery.CrateVelocityMin, Lottery.CrateVelocityMax, m_speedOnBar);
        var time = float.Lerp(Lottery.CrateTimeMin, Lottery.CrateTimeMax, m_speedOnBar);
        m_nextZeroPosition = 0;
        // The wait for the server is taken off the turning time, so a slow answer shortens the
        // route instead of lengthening the roll.
        for (; m_itemToStop == null; time -= Clock.Delta)
        {
            MoveItems(speed * Clock.Delta);
            yield return null;
        }
        // Planned after the last even step, because the distance is measured from where the cell
        // stands now.
        var route = PlanRoute(speed, time);
        var (passed, last, isSoundPlayed) = (0f, 0f, false);
        // Clock.Delta is in seconds and the route in milliseconds, hence the factor of 1000.
        for (; passed * 1000 <= route.Time; passed += Clock.Delta)
        {
            // The route gives the way covered since its start, while MoveItems wants a step, so
            // the previous position is subtracted.
            var position = CrateRotateCalc.getCrateRoutePos(route, Round(passed * 1000));
            MoveItems(position - last);
            last = position;
            // The sound starts once, when less than 8 seconds remain; on a shorter route that is
            // at the first step.
            if (!isSoundPlayed && route.Time - passed * 1000 < MillisecondsOfStopSound)
            {
                isSoundPlayed = true;
                AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntLotteryStop);
            }
            yield return null;
        }
        yield return rest;
        FinalProcedure(m_itemToStop.Item);
    }

    private CrateRoute PlanRoute(float speed, float time) => CrateRotateCalc.calcRoute(
        Round(CenterAfter(m_itemToStop!) - m_itemToStop!.Position), Round(time * 1000), Delta, Random.Shared.NextSingle(), m_speedOnBar,
        Round(m_width), Round(speed), speed / Lottery.CrateVelocityMin, Lottery.CrateAccMax, Lottery.CrateAccMin, Lottery.CrateVelBeforePull, Lottery.CrateVelPull, Lottery.CrateVelPullEnd,
        Lottery.CrateTimePullMin, Lottery.CrateTimePullMax, Random.Shared.NextSingle(), Lottery.CrateAccFinal);

    /// <summary>
    /// MathF.Round takes halves to the even number: 2.5 gives 2 and 3.5 gives 4.
    /// </summary>
    private static int Round(float value) => (int)MathF.Round(value);

    /// <summary>Where the cell will be in the middle the next time.</summary>
    private float CenterAfter(GUIMainCasinoVisualItem cell) => m_width / 2 + m_width * MathF.Max(MathF.Floor(cell.Position / m_width - 0.5f) + 1, 0);

    /// <summary>
    /// With cells 200 wide the random part runs from -100 to 99, which Dispersion narrows to -75 to
    /// 74.25.
    /// </summary>
    private void MoveToCenter(GUIMainCasinoVisualItem cell) =>
        MoveAll(CenterAfter(cell) + (Random.Shared.Next(Delta) - Delta / 2) * Dispersion - cell.Position);

    private void MoveAll(float distance)
    {
        foreach (var cell in m_visualItems.Shown)
            cell.SetPosition(cell.Position + distance);
    }

    private void MoveItems(float distance)
    {
        MoveAll(distance);
        if (m_visualItems.Shown.First().Position <= m_nextZeroPosition)
            return;
        // Raises the mark to the next multiple of the cell width. With cells 200 wide and the
        // first cell at 450, it goes from 0 to 600. A step that passes several cells still gives
        // one tick.
        while (m_visualItems.Shown.First().Position > m_nextZeroPosition)
            m_nextZeroPosition += Delta;
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntLotterySpin);
    }

    private void OnSkipRotationClick()
    {
        // RollWheel must end here, or it would go on moving the cells and call FinalProcedure a
        // second time.
        StopAllRoutines();
        MoveToCenter(m_itemToStop!);
        FinalProcedure(m_itemToStop!.Item);
    }

    /// <summary>Each prize is confirmed once, whatever the player does before he takes it.</summary>
    private void FinalProcedure(LotteryItem prize)
    {
        // Remembered by id, since the cells are filled anew; the next Show starts the wheel from
        // it.
        m_lastPrize = prize.Id;
        m_finalItem.SetItem(prize);
        m_finalItem.SetActive(true);
        m_finalItem.PlayWinAnimations();
        m_speed.SetActive(false);
        m_skipRotation.Hide();
        SetButton(ReceiveText, Page.OpenContainers);
        // The player now sees the prize, so the page must not announce it again when he leaves.
        Page.SetData(null);
        MainNetworkHelper.AnswerNotification();
        // Comes before the prize sounds, which it would otherwise cut off along with those of the
        // wheel.
        AudioHelper.StopSounds();
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntLotteryPrize);
        AudioHelper.PlaySound(prize.Category switch
        {
            <= 2 => AudioFile.MainGUI.ItemMsgLotPrizeBad,
            3 => AudioFile.MainGUI.ItemMsgLotPrizeGood,
            <= 5 => AudioFile.MainGUI.ItemMsgLotPrizeExcellent,
            _ => AudioFile.MainGUI.ItemMsgLotPrizeEpic,
        });
    }

    /// <summary>
    /// Returns true if the crate was refused, and the caller must then stop. The kept prize is
    /// dropped, and closing the dialog leads back to the crates.
    /// </summary>
    private static bool Deny(CrateNotificationMessage crate)
    {
        if (crate.Status == CrateNotificationMessage.STATUS_CONFIRMED)
            return false;
        Page.SetData(null);
        SCDebug.Error("Error while handling CrateNotification: status = " + crate.Status, "Error while handling CrateNotification");
        MainUI.Screen.DialogWindow.Show(Texts.Get(FailedText), GUIDialogWindowButtons.Ok, FeedbackNotificatorHelper.VibroWarning, _ => Page.OpenContainers());
        return true;
    }
}

/// <summary>A prize on the wheel. A light in the colour of its category tells how good it is.</summary>
public class GUIMainCasinoVisualItem : SceneComponent
{
    [FromTemplate] private UISprite m_sprite = null!, m_bottomLight = null!;
    [FromTemplate] private UILabel m_text = null!;

    /// <summary>From the first to the seventh category.</summary>
    [FromTemplate] private Color[] m_lights = [];

    private float m_width;

    public LotteryItem Item { get; private set; } = null!;

    /// <summary>On the strip, which has no end.</summary>
    public float Position { get; private set; }

    public void Initiate(float width) => m_width = width;

    public virtual void SetItem(LotteryItem item)
    {
        Item = item;
        // Category 1 takes the first light. A category outside the array gets the default colour
        // instead of an exception.
        m_bottomLight.Color = m_lights.ElementAtOrDefault(item.Category - 1);
        GUIPromoHelper.MakeLotteryItem(item, m_sprite, null, m_text, null);
    }

    public void SetPosition(float position)
    {
        Position = position;
        // Position itself is not wrapped, so that turns can be counted. With a width of 1000,
        // position 0 is drawn at 500, 500 at 0 and 999 at -499, and 1000 is back at 500.
        Transform.LocalPosition = Transform.LocalPosition with { X = m_width / 2 - position % m_width };
    }
}

/// <summary>The prize that was won, large and in front.</summary>
public sealed class GUIMainCasinoVisualItemWin : GUIMainCasinoVisualItem
{
    private const int SuperPrizeText = 2227, ProfitText = 1596, FirstSuperCategory = 6;

    [FromTemplate] private ClipPlayer m_animation = null!;
    [FromTemplate] private UILabel m_superPrizeText = null!, m_name = null!, m_profitLabel = null!;

    /// <summary>
    /// Reads Item, so SetItem has to come first.
    /// </summary>
    public void PlayWinAnimations()
    {
        m_superPrizeText.Text = Item.Category >= FirstSuperCategory ? Texts.Get(SuperPrizeText) : "";
        m_name.Text = GUIPromoHelper.NameOf(Item);
        m_profitLabel.Text = Item.Profit > 0 ? Texts.Format(ProfitText, Item.Profit) : "";
        m_animation.Play("anim_lottery_reward");
    }
}

/// <summary>All that a crate can hold, each with its chance.</summary>
public sealed class GUIMainCasinoHelpPart : CasinoPart
{
    private const int PermitText = 2228, BonusText = 2230;

    [FromTemplate] private SceneObject m_prize = null!;
    [FromTemplate] private UISprite m_spriteContainer = null!;
    [FromTemplate] private UILabel m_text = null!;

    private CellList<GUIMainCasinoVisualItemHelp> m_visualItems = null!;

    public void Show(int crate, Goods? goods)
    {
        m_text.Text = Texts.Get(goods != null ? PermitText : BonusText);
        m_spriteContainer.SpriteName = GetPicture(crate, goods);
        // Sorted by OrderInfo, unlike the wheel, which follows Order.
        m_visualItems.Fill(GetLotteryItemsByType(crate).OrderBy(item => item.OrderInfo), (cell, item) => cell.SetItem(item));
    }

    public void OnBackClick() => Page.OpenContainers();

    protected override void OnCreated() => m_visualItems = new(m_prize);
}

public sealed class GUIMainCasinoVisualItemHelp : GUIMainCasinoVisualItem
{
    [FromTemplate] private UILabel m_chance = null!;

    public override void SetItem(LotteryItem item)
    {
        base.SetItem(item);
        // ProbInfo counts hundredths of a percent: 1250 is shown as 12.5% and 5 as 0.05%.
        m_chance.Text = $"{item.ProbInfo / 100f:0.##}%";
    }
}
