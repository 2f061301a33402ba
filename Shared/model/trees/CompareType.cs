/*
 * Numbers six comparisons from 0 to 5, as plain int constants and not an enum.
 */
namespace com.stonecrow.vyr.entities.bt;

public static class CompareType
{
    public const int GREATER = 0;
    public const int GREATEREQUAL = 1;
    public const int EQUAL = 2;
    public const int NOTEQUAL = 3;
    public const int LESS = 4;
    public const int LESSEQUAL = 5;
}
