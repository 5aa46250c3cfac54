namespace PvCommon.Geometry;

/// <summary>Marks a value that holds a fixed number of coordinates inline.</summary>
public interface IFixedArray<T>;
