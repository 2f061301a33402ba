namespace com.stonecrow.vyr.entities.bt;

public static class NodeRunningStatus
{
    public const int NONE = 0;
    public const int SUCCESS = 1;
    public const int FAILURE = 2;
    public const int RUNNING = 3;
}
