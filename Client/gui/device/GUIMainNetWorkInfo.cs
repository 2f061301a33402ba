namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Shows the time to the server and back, coloured by how good it is. One echo is on its way at a time.</summary>
public class GUIMainNetWorkInfo : SceneComponent
{
    private const int LeastShown = 10, MostShown = 460, BestBelow = 100, NormalBelow = 200;

    [FromTemplate] private UILabel labelBattery = null!;
    [FromTemplate] private Color bestColor = new(0.5f, 0.63f, 0.39f), normalColor = new(1, 1, 0);

    public void SetColor(int pingValue) => labelBattery.Color = pingValue < BestBelow ? bestColor : pingValue < NormalBelow ? normalColor : Color.Red;

    /// <summary>Less than 0 stands for no answer.</summary>
    public void ShowTime(int milliseconds)
    {
        labelBattery.Text = milliseconds < 0 ? "-MS" : $"{Math.Clamp(milliseconds, LeastShown, MostShown)}MS";
        SetColor(milliseconds < 0 ? MostShown : milliseconds);
    }

    protected override void OnEnabled() => StartRoutine(SendPing(ClientMainContext.ServerAddress.Ip));

    private IEnumerator SendPing(string ip)
    {
        while (true)
        {
            using (var ping = new PingProbe(ip))
            {
                while (!ping.IsDone || !DeviceInfo.IsOnline)
                {
                    if (!DeviceInfo.IsOnline)
                        ShowTime(-1);
                    yield return null;
                }
                ShowTime(ping.Milliseconds);
            }
            yield return Yielders.ForSeconds1;
        }
    }
}
