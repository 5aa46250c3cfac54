/*
 * Receives the property changes of a source, which passes itself as the sender.
 */
using System.ComponentModel;

namespace GeneratedCommon.Data;

public interface IPropertyChangedProxy
{
    void OnPropertyChanged(object sender, PropertyChangedEventArgs e);
}
