/*
 * Sends announced changes to a single proxy, with this object as the sender.
 */
using System.ComponentModel;

namespace GeneratedCommon.Data;

public abstract class PropertyChangedSource : PropertyAnnouncer, IPropertyChangedSource
{
    private IPropertyChangedProxy? _proxy;

    /// <summary>
    /// A new proxy replaces the former one; after null, this class passes changes to nobody.
    /// </summary>
    public virtual void SetProxy(IPropertyChangedProxy? proxy) => _proxy = proxy;

    protected override void OnPropertyChanged(PropertyChangedEventArgs e) => _proxy?.OnPropertyChanged(this, e);
}
