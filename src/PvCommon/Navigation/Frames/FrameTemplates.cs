using System.Reflection;
using Quarn;
using TaskNavigation.Behaviours;
using TaskNavigation.Navigatables.Dialogs;

namespace PvCommon.UI.Frames;

/// <summary>
/// Makes all dialogs and pages of a program known at once, so that none can be forgotten. Each has a constructor that takes its
/// <see cref="DialogFrame"/> or <see cref="PageFrame"/>, or a static Template of its own.
/// </summary>
public static class FrameTemplates
{
    /// <param name="resources">Takes the templates.</param>
    /// <param name="program">Has the classes.</param>
    /// <param name="created">Called with every new dialog, before it wakes.</param>
    public static void Add(AssetBundle resources, Assembly program, Action<DialogBase>? created = null)
    {
        resources.Add(DialogLoading.Template);
        foreach (var type in program.GetTypes().Where(static type => !type.IsAbstract))
        {
            if (type.IsSubclassOf(typeof(DialogBase)))
            {
                resources.Add(FindOwn(type) ?? DialogFrame.CreateTemplate(type.Name, frame => Create<DialogBase>(type, frame), created));
            }
            else if (type.IsSubclassOf(typeof(PageViewBase)))
            {
                resources.Add(FindOwn(type) ?? PageFrame.CreateTemplate(type.Name, frame => Create<PageViewBase>(type, frame)));
            }
        }
    }

    private static Template? FindOwn(Type type) =>
        (Template?)type.GetProperty("Template", BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)?.GetValue(null);

    private static T Create<T>(Type type, object frame)
    {
        var constructor = type.GetConstructor([frame.GetType()])
            ?? throw new InvalidOperationException($"{type.Name} needs a public constructor with a {frame.GetType().Name}, or a static Template.");
        return (T)constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, [frame], null);
    }
}
