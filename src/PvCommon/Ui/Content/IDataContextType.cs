namespace PvCommon;

/// <summary>A view that says which type of object it shows. The answer is the same for every view of its class.</summary>
public interface IDataContextType
{
    Type DataContextType { get; }
}
