namespace GeneratedCommon.Data;

/// <summary>Reports its changes to one proxy instead of a list of handlers.</summary>
public interface IPropertyChangedSource
{
    void SetProxy(IPropertyChangedProxy? proxy);
}
