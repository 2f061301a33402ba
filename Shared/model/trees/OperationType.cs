namespace com.stonecrow.vyr.entities.bt;

public static class OperationType
{
    public const int ADD = 0;
    public const int SUB = 1;
    public const int MUL = 2;
    public const int DIV = 3;
}
