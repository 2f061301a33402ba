namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Shows the battery's charge, and whether it is being charged.</summary>
public class GUIMainSystemInfo : SceneComponent
{
    private const float LowCharge = 0.2f;

    [FromTemplate] private UISprite spBatteryCharging = null!;
    [FromTemplate] private UISprite spProg = null!;
    [FromTemplate] private UIProgressBar progBattery = null!;

    public void ShowCharge(float batteryLevel, BatteryStatus batteryStatus)
    {
        spBatteryCharging.SetActive(batteryStatus == BatteryStatus.Charging);
        progBattery.Value = batteryLevel;
        spProg.Color = batteryLevel < LowCharge ? Color.Red : Colors.NormalBatteryColor;
    }

    protected override void OnEnabled() => StartRoutine(UpdataBattery());

    private IEnumerator UpdataBattery()
    {
        while (true)
        {
            // A machine that tells of no battery is on the mains.
            ShowCharge(DeviceInfo.BatteryLevel is >= 0 and var level ? level : 1, DeviceInfo.BatteryStatus);
            yield return Yielders.ForSeconds2;
        }
    }
}
