namespace com.stonecrow.common.network;

[Flags]
public enum MessageWaiterOptions
{
    None = 0,
    ShowWaitingWindow = 1,

    /// <summary>A missing answer only fails the wait; otherwise it ends in a new logon.</summary>
    NotMandatoryMessage = 2,
    Default = ShowWaitingWindow,
}
