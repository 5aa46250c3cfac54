namespace GeneratedCommon.CommonTypes;

public static class ArrayExtensions
{
    public static ref T[]? ValueRef<T>(this ref Array<T> x) => ref x._value;
}
