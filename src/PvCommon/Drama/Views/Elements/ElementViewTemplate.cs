using Quarn;

namespace Pelvane.Drama.Views.Quarn;

public static class ElementViewTemplate
{
    /// <summary>A template for a view, on an object that is placed like elements are: from the upper left corner of its parent.</summary>
    public static Template For<T>(Func<QuarnObject, T> create)
        where T : QuarnBehaviour, IElementView => Template.For(typeof(T).Name, () =>
        {
            var view = new QuarnObject(typeof(T).Name, RectTransform.At(Alignment.UpperLeft, 0, 0));
            return view.AddComponent(create(view));
        });
}
