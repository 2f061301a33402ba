namespace LocalServer.Accounts;

internal sealed partial class PlayerAccount
{
    /// <summary>The step of the main screen's guide that comes next; 0 before the first.</summary>
    public int GuideStep { get; set; }
}
